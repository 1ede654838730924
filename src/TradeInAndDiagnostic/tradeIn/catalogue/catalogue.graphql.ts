/*
 * Queries for the trade-in catalogue. The first searches devices and also returns facets, the
 * lists of values by which the search can be narrowed; the second asks for the estimated value of
 * one device.
 */
import { graphql } from '@/services/graphql/graphql';

export const FetchDeviceModels = graphql(`
  query searchKorvelLogisticsDevices($input: SearchKorvelLogisticsDevicesInput!) {
    searchKorvelLogisticsDevices(input: $input) {
      devices {
        klpEquipmentId
        make
        model
        friendlyModelName
        modelIdentifier
        carrier
        color
        storageSize
        modelNumber
        material
        screenSize
      }
      facets {
        carriers
        colors
        storageSizes
        manufacturers
        marketingNames
        materials
        screenSizes
      }
    }
  }
`);

/**
 * Either amount may be absent from the answer; fetchEstimatedTradeInValue fills the gap from the
 * other.
 */
export const FetchEstimatedTradeInValue = graphql(`
  query deviceEstimatedTradeInValue($input: DeviceEstimatedTradeInValueInput!) {
    deviceEstimatedTradeInValue(input: $input) {
      optimistic
      pessimistic
    }
  }
`);
