/*
 * Fills a Page with a centred text and, below it, the children that the caller passes as ways on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { Page } from '#/shared/Page';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Without goBack the page leads back to '/'. That default is a function, so nothing navigates
 * until it is called.
 */
type Props = { title: string; text: string; goBack?: () => void; children: ReactNode };

/** Stands in for a page that has no booking to show, with the ways on. */
export const BookingNotice = ({ title, text, goBack = () => navigation.backTo('/'), children }: Props) => (
  <Page title={title} goBack={goBack}>
    <View style={styles.notice}>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  </Page>
);

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { maxWidth: 480, fontSize: baseStyleGuide.mediumFontSize, textAlign: 'center' },
});
