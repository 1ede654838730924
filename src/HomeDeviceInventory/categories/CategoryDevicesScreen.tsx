import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { useAppDispatch } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { OpenNewForm } from '../actions';
import { CoverageHeader } from '../coverage/CoverageHeader';
import { useOpenNewDevice } from '../details/useOpenNewDevice';
import { OutlineButton } from '../ui/OutlineButton';
import { BottomTabMargin, MobileOnlyScrollView, Page } from '../ui/page';
import { useBreakpoints } from '../ui/useBreakpoints';
import { DeviceCard } from './DeviceCard';
import { DeviceContextMenu } from './DeviceContextMenu';
import { useDeviceMenuState, useMenuActions } from './deviceMenu';
import { Notice } from './notices';
import { useCategoryData } from './useCategoryData';

export function CategoryDevicesScreen({ route }: ScreenProps<'CategoryDevices'>) {
  const categoryId = route.params?.categoryId ?? '';
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { describeByHand } = useOpenNewDevice();
  const { smPlus } = useBreakpoints();
  const { category, devices } = useCategoryData(categoryId);
  const { activeMenuDevice, menuPosition, onCardMenuPress, onDismissMenu } = useDeviceMenuState();
  const { onEditDevice, onDeleteDevice } = useMenuActions({
    activeMenuDevice,
    onDismissMenu,
    openDetails: (id) => navigate('DeviceDetailsScreen', { id }),
  });

  function openForm() {
    dispatch(OpenNewForm(categoryId));
    describeByHand({ type: category?.contentDeviceType });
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
              onMenuPress={onCardMenuPress}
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
      {menuPosition && (
        <DeviceContextMenu
          buttonPosition={menuPosition}
          onPressEdit={onEditDevice}
          onPressDelete={onDeleteDevice}
          onPressOutside={onDismissMenu}
        />
      )}
    </Page>
  );
}
