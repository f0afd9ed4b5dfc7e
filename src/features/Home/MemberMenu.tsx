/*
 * Shows the member's menu as a bottom sheet: a title with name and points, a row for each entry of
 * a fixed list, and a row for logging out. The parent mounts it to open it and unmounts it to
 * close it, which is why `isOpen` is constant and every way of closing goes through `close`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { logoutCurrentUser } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { EnterIconDark } from '#/icons';
import { BottomSheet } from '#/shared/BottomSheet';
import { openClubPage } from '#/shared/openClubPage';
import { SheetTitleBar } from '#/shared/SheetTitleBar';
import { useWholeBalance } from '#/shared/useWholeBalance';
import { baseStyleGuide } from '#/utils/styleGuide';
import { UserContentListItems } from './UserContentListItems';

const MenuRow = ({ label, icon, onPress }: { label: string; icon: ReactNode; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

/** Stays open while one of its pages shows, so that the next one is at hand. */
export default function MemberMenu({ close }: { close: () => void }) {
  // The store is taken whole so that `open` can read the state at the moment of the press, without
  // a new render on each change.
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  useWholeBalance();
  const { clubInfo, name } = useSelector(selectCurrentUserInfo);
  // The club's first name wins over the account's. With neither, the title reads "Hi there".
  const firstName = clubInfo?.clubUserInfo?.FirstName ?? name?.first ?? 'there';
  const points = clubInfo?.clubWalletInfo?.AvailableLoyaltyPoints;
  // Compared with undefined, not tested for truth, so that a balance of 0 still shows as "TC
  // Point: 0".
  const title = points === undefined ? `Hi ${firstName}` : `Hi ${firstName}, TC Point: ${points}`;

  const open = (label: string, url: string) => {
    const { app } = store.getState();
    if (app.featureConfig.disableTarlaClubDashboard) close();
    openClubPage(label, url, app);
  };

  // Closing first resets the parent's flag. Were it left true, the menu would be open again right
  // after the next login on the same page.
  const logOut = () => {
    close();
    dispatch(logoutCurrentUser());
  };

  return (
    <BottomSheet isOpen title={title} onClose={close}>
      <SheetTitleBar title={title} close={close} />
      {UserContentListItems.map(({ id, label, url, Icon, viewBox }) => (
        <MenuRow
          key={id}
          label={label}
          icon={<Icon width={20} height={20} viewBox={viewBox} fill={baseStyleGuide.primaryColor} />}
          onPress={() => open(label, url)}
        />
      ))}
      <MenuRow label="Log Out" icon={<EnterIconDark width={16} height={14} />} onPress={logOut} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: baseStyleGuide.defaultPadding,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  icon: { width: 36 },
  label: { fontSize: baseStyleGuide.pseudoMediumFontSize },
});
