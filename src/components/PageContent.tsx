import type { ComponentPropsWithRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { ScrollArea } from '#/platform/ScrollArea';
import { acrossWindow, Centred } from './Centred';
import { SubmitContext } from './SubmitContext';

type Props = ComponentPropsWithRef<typeof ScrollView> & {
  /** What the button of a form does: in a browser, so does the Enter key in its fields. */
  onSubmit?: () => void;
};

/**
 * The scrolling area of a page, between its bars. What it holds stands in the middle of the window, laid out by
 * `contentContainerStyle`, and is at least as high as the area. Lists that draw only what shows take a `FlatList` with
 * `acrossWindow`, and `Centred` around each row.
 */
export const PageContent = ({ contentContainerStyle, onSubmit, children, ...area }: Props) => (
  <ScrollArea keyboardShouldPersistTaps="handled" {...area} contentContainerStyle={[acrossWindow, styles.content]}>
    <SubmitContext value={onSubmit}>
      <Centred style={[styles.content, contentContainerStyle]}>{children}</Centred>
    </SubmitContext>
  </ScrollArea>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
