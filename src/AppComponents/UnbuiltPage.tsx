import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Page } from './Page';

type Props = { name: string; goBack?: () => void; children?: ReactNode };

/** Stands in for a part of the app that has no screens yet, with what there is to show of it. */
export const UnbuiltPage = ({ name, goBack, children }: Props) => (
  <Page title={name} goBack={goBack}>
    <PageContent>
      {children}
      <View style={styles.notice}>
        <Text style={styles.text}>{children ? 'More is coming soon' : 'Coming soon'}</Text>
      </View>
    </PageContent>
  </Page>
);

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: baseStyleGuide.defaultPadding },
  text: { fontSize: baseStyleGuide.mediumFontSize, color: baseStyleGuide.doveGrayApproxColor },
});
