import type { ComponentPropsWithRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { acrossWindow, Centred } from './Centred';

/**
 * The scrolling area of a page, between its bars. What it holds stands in the middle of the window, laid out by
 * `contentContainerStyle`, and is at least as high as the area. Lists that draw only what shows take a `FlatList` with
 * `acrossWindow`, and `Centred` around each row.
 */
export const PageContent = ({ contentContainerStyle, children, ...area }: ComponentPropsWithRef<typeof ScrollView>) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...area} contentContainerStyle={[acrossWindow, styles.content]}>
    <Centred style={[styles.content, contentContainerStyle]}>{children}</Centred>
  </ScrollView>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
