import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { useAppDispatch } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeleteDevice, OpenEditForm, OpenNewForm, ShowDeviceDetailsForm } from '../actions';
import { CoverageHeader } from '../coverage/CoverageHeader';
import { useOpenNewDevice } from '../details/useOpenNewDevice';
import type { InventoryDevice } from '../records';
import { OutlineButton } from '../ui/OutlineButton';
import { BottomTabMargin, MobileOnlyScrollView, Page } from '../ui/page';
import { useBreakpoints } from '../ui/useBreakpoints';
import { DeviceCard } from './DeviceCard';
import { DeviceContextMenu, type Position } from './DeviceContextMenu';
import { Notice } from './notices';
import { useCategoryData } from './useCategoryData';

export function CategoryDevicesScreen({ route }: ScreenProps<'CategoryDevices'>) {
  const categoryId = route.params?.categoryId ?? '';
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { describeByHand } = useOpenNewDevice();
  const { smPlus } = useBreakpoints();
  const { category, devices } = useCategoryData(categoryId);
  const [menu, setMenu] = useState<{ position: Position; device: InventoryDevice }>();
  const onDismissMenu = () => setMenu(undefined);

  function openForm() {
    dispatch(OpenNewForm(categoryId));
    describeByHand({ type: category?.contentDeviceType });
  }

  function onEditDevice(device: InventoryDevice) {
    dispatch(OpenEditForm(device));
    onDismissMenu();
    navigate('DeviceDetailsScreen', { id: device.id });
    dispatch(ShowDeviceDetailsForm());
  }

  function onDeleteDevice({ id }: InventoryDevice) {
    dispatch(DeleteDevice({ id }));
    onDismissMenu();
  }

  return (
    <Page>
      <MobileOnlyScrollView>
        <View style={{ width: smPlus ? '70%' : '100%', alignSelf: 'center' }}>
          <CoverageHeader
            hasDevices={devices.length > 0}
            accidentalDamageCover={category?.hasAccidentalDamage === 'Y'}
          />
          {devices.map((device) => (
            <DeviceCard
              key={device.id}
              device={device}
              categorySvg={category?.imageReference ?? ''}
              onMenuPress={(position) => setMenu({ position, device })}
            />
          ))}
          <Notice
            boldText="Next Steps:"
            text="Add details for each individual device by clicking the vertical dots menu to the right of each icon."
          />
          <OutlineButton title="Add Device" onPress={openForm} />
          <BottomTabMargin />
        </View>
      </MobileOnlyScrollView>
      {menu && (
        <DeviceContextMenu
          buttonPosition={menu.position}
          onPressEdit={() => onEditDevice(menu.device)}
          onPressDelete={() => onDeleteDevice(menu.device)}
          onPressOutside={onDismissMenu}
        />
      )}
    </Page>
  );
}
