import type { HomeDeviceInventoryState } from './homeDeviceInventorySlice';

const selector =
  <Value>(read: (inventory: HomeDeviceInventoryState) => Value) =>
  (state: { homeDeviceInventory: HomeDeviceInventoryState }): Value =>
    read(state.homeDeviceInventory);

export const seleczUvozavDevices = selector(({ enrolledDevice }) => enrolledDevice);
export const selectCategories = selector(({ category }) => category);
export const selectDeviceTypes = selector(({ deviceType }) => deviceType);
export const selectDevices = selector(({ device }) => device);
export const selectDeviceDetails = selector(({ deviceDetails }) => deviceDetails);
/** @offered Every part of the state has its selector. */
export const selectDeviceForm = selector(({ deviceForm }) => deviceForm);
/** @offered Every part of the state has its selector. */
export const selectSummaryData = selector(({ summaryData }) => summaryData);
export const selectLoadingState = selector(({ loadingState }) => loadingState);
export const selectError = selector(({ error }) => error);
export const selectInitialSettings = selector(({ initialSettings }) => initialSettings);

export const selectUserData = selector(({ userData }) => userData);
export const selectShowEnrolledDevices = selector(({ userData }) => userData.showEnrolledDevices);
/** @offered Every part of the state has its selector. */
export const selectContentApiKey = selector(({ userData }) => userData.contentApiKey);

/** The inventories are known, or known not to be had. Before that, their ids are only missing for now. */
export const selectAreInventoriesSettled = selector(
  ({ userData, initialSettings }) =>
    (userData.inventoryId ?? userData.mobileInventoryId) !== undefined ||
    initialSettings.getInitialSettingsStatus === 'ERROR',
);

/**
 * All of the guide options, not a number.
 * @offered Every part of the state has its selector.
 */
export const filterCount = selector(({ guideOptions }) => guideOptions);
export const guideOptionsContent = selector(({ guideOptions }) => guideOptions.guidesContent);
export const guideFilterList = selector(({ guideOptions }) => guideOptions.filterList);
export const filteredGuidesContent = selector(({ guideOptions }) => guideOptions.filteredGuidesContent);
export const isSharingFeedback = selector(({ shareFeedback }) => shareFeedback.isSharingFeedback);
export const isSearchingContent = selector(({ searchContent }) => searchContent.isSearchOpened);
