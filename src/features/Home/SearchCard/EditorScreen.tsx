/*
 * Frames an editor with a header, a back button and a "Done" action. The children hold the edited
 * copy and `save` writes it, so this frame knows nothing of the data.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from '#/components/Header';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';

type Props = {
  title: string;
  /** What the page's taps are counted under. */
  name: 'Currencies' | 'Travellers';
  /**
   * Called before the screen goes back, on "Done" only. It may find nothing changed and must cope
   * with that itself.
   */
  save: () => void;
  children: ReactNode;
};

/** Edits a copy: "Done" saves it, any other way back drops it. */
export function EditorScreen({ title, name, save, children }: Props) {
  const onDone = () => {
    trackClickEventOnHomePage(name, 'Done');
    save();
    navigation.goBack();
  };
  const onClose = () => {
    trackClickEventOnHomePage(name, 'Back');
    navigation.goBack();
  };
  // 'Currencies' gives "home-currencies-back-btn" and "home-currencies-action-btn", so renaming a
  // page here also changes its test IDs.
  const testID = `home-${name.toLowerCase()}`;
  return (
    <SafeAreaView edges={['bottom']} role="main" style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText={title}
        isBackButton
        backButton={{ cb: onClose, testID: `${testID}-back-btn` }}
        isActionItem
        actionItem={{ text: 'Done', cb: onDone, testID: `${testID}-action-btn` }}
      />
      <PageContent>{children}</PageContent>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: baseStyleGuide.white } });
