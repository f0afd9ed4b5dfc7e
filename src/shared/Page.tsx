import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Header } from '#/components/Header';
import { navigation } from '#/platform/navigation';
import { usePageTitle } from '#/platform/pageTitle';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  title: string;
  /** Stands in the header in place of the title. */
  heading?: ReactNode;
  /** Also for the back button of a phone. */
  goBack?: () => void;
  /** False hides the arrow, where the traveller can't go back. */
  isBackButton?: boolean;
  backButtonTestID?: string;
  /** Stands at the end of the header. */
  action?: { readonly text: string; readonly icon?: ReactNode; readonly cb: () => void; readonly testID?: string };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Fills the window, under a header with its title and the way back. */
export const Page = ({
  title,
  heading,
  goBack = navigation.goBack,
  isBackButton = true,
  backButtonTestID,
  action,
  style,
  children,
}: Props) => {
  usePageTitle(heading ? title : undefined);
  return (
    <View role="main" style={[styles.page, style]}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText={heading ? undefined : title}
        headerComponent={heading}
        isBackButton={isBackButton}
        backButton={{ cb: goBack, testID: backButtonTestID }}
        isActionItem={Boolean(action)}
        actionItem={action}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: baseStyleGuide.white } });
