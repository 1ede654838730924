/*
 * GraphQL documents for reading, renaming, adding and removing the home's devices, and for
 * searching the catalogue.
 */
import { graphql } from '@/services/graphql/graphql';

export const GET_CONNECTED_DEVICES = graphql(`
  query ownedConnectedDevices {
    ownedConnectedDevices {
      id
      bestMake
      bestModel
      bestName
      vendor
      bestType
      nickname
      deletable
      friendlyName
    }
  }
`);

/**
 * The id comes back with the nickname, so that a normalizing cache can match the answer to a
 * device it holds.
 */
export const UPDATE_DEVICE_NICKNAME = graphql(`
  mutation UpdateDeviceNickname($input: ChangeOwnedDeviceNicknameInput!) {
    changeOwnedDeviceNickname(input: $input) {
      ownedConnectedDevice {
        id
        nickname
      }
    }
  }
`);

/**
 * The answer has just ids and nicknames, which isn't enough to show a new device in the list.
 */
export const ADD_DEVICE = graphql(`
  mutation addConnectedDevices($input: AddConnectedDevicesInput!) {
    addConnectedDevices(input: $input) {
      ownedConnectedDevices {
        id
        nickname
      }
    }
  }
`);

/**
 * Answers with ids alone, so the caller takes the devices out of the cached list itself.
 */
export const REMOVE_OWNED_DEVICES = graphql(`
  mutation removeOwnedDevices($input: RemoveOwnedDevicesInput!) {
    removeOwnedDevices(input: $input) {
      ownedDeviceIds
    }
  }
`);

export const SEARCH_FOR_DEVICES = graphql(`
  query searchDevices($searchTerm: String!) {
    connectedDevices(searchTerm: $searchTerm) {
      id
      bestMake
      bestModel
      vendor
      bestType
      friendlyName
    }
  }
`);
