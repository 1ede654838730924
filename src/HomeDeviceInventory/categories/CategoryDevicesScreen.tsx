/*
 * Lists the devices of the category that the route names, with the coverage above them and a hint
 * and an add button below. A press on a card's menu button hands its place and device to
 * `useDeviceMenuState`, and the context menu is drawn as long as a place is set. The choices in
 * the menu go through `useMenuActions`, which works on that same device and can close the menu.
 */
import { FlatList, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { useAppDispatch } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { OpenNewForm } from '../actions';
import { CoverageHeader } from '../coverage/CoverageHeader';
import { useOpenNewDevice } from '../details/useOpenNewDevice';
import { isEmbedded } from '../embedding/useInventorySetup';
import { OutlineButton } from '../ui/OutlineButton';
import { BottomTabMargin, Page } from '../ui/page';
import { useBreakpoints } from '../ui/useBreakpoints';
import { DeviceCard } from './DeviceCard';
import { DeviceContextMenu } from './DeviceContextMenu';
import { useDeviceMenuState, useMenuActions } from './deviceMenu';
import { Notice } from './notices';
import { useCategoryData } from './useCategoryData';

export function CategoryDevicesScreen({ route }: ScreenProps<'CategoryDevices'>) {
  // The route may come without parameters. The id is a string even then, so the hooks below can
  // run at each render.
  const categoryId = route.params?.categoryId ?? '';
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { describeByHand } = useOpenNewDevice();
  const { smPlus } = useBreakpoints();
  const { category, devices } = useCategoryData(categoryId);
  const { activeMenuDevice, menuPosition, onCardMenuPress, onDismissMenu } = useDeviceMenuState();
  // Comes after `useDeviceMenuState`, as it needs the device whose menu is open and the function
  // that dismisses it.
  const { onEditDevice, onDeleteDevice } = useMenuActions({
    activeMenuDevice,
    onDismissMenu,
    // Passes on the id alone, not the device.
    openDetails: (id) => navigate('DeviceDetailsScreen', { id }),
  });

  // The category goes to the store before `describeByHand` is called. The type is undefined where
  // no category was found.
  function openForm() {
    dispatch(OpenNewForm(categoryId));
    describeByHand({ type: category?.contentDeviceType });
  }

  // A list that doesn't scroll itself can't rely on scrolling to bring in further rows, so when
  // embedded it draws all of them at the start: 40 devices give 40 rows at once instead of the
  // usual first 10. Accidental damage counts as covered only for the text `Y`; a missing category
  // or another value means no.
  return (
    <Page>
      <FlatList
        data={devices}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <DeviceCard
            device={item}
            categorySvg={category?.imageReference ?? ''}
            onMenuPress={onCardMenuPress}
          />
        )}
        windowSize={7}
        // Inside a host's frame it is the host's page that scrolls.
        scrollEnabled={!isEmbedded()}
        initialNumToRender={isEmbedded() ? devices.length : undefined}
        contentContainerStyle={{ width: smPlus ? '70%' : '100%', alignSelf: 'center' }}
        ListHeaderComponent={
          <CoverageHeader
            hasDevices={devices.length > 0}
            accidentalDamageCover={category?.hasAccidentalDamage === 'Y'}
          />
        }
        ListFooterComponent={
          <View>
            <Notice
              boldText="Next Steps:"
              text="Add details for each individual device by clicking the vertical dots menu to the right of each icon."
            />
            <OutlineButton title="Add Device" onPress={openForm} />
            <BottomTabMargin />
          </View>
        }
      />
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
