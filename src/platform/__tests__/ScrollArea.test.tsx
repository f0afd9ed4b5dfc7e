/*
 * Checks that a `ScrollArea` which gets lower scrolls to the focused field. The scroll view is
 * replaced by a plain view that records `scrollTo`, and both the field's place and the layout
 * events are made up, as nothing is really laid out in a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, type Ref, useImperativeHandle } from 'react';
// biome-ignore lint/style/noRestrictedImports: it only tells which one is typed in
import { TextInput } from 'react-native';
import { ScrollArea } from '../ScrollArea';

const mockScrollTo = jest.fn();

/** The preset's doesn't know its content. */
function MockScrollView({ ref, innerViewRef, ...props }: { ref: Ref<object>; innerViewRef: Ref<object> }) {
  useImperativeHandle(ref, () => ({ scrollTo: mockScrollTo }));
  // Any object will do, but there must be one: without its content, the area gives up before it
  // measures.
  useImperativeHandle(innerViewRef, () => ({}));
  return createElement('View', props);
}
// Jest lifts this call above the imports, and lets it use outer variables only if their names
// begin with `mock`, in either case.
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () => ({
  __esModule: true,
  default: (props: Parameters<typeof MockScrollView>[0]) => MockScrollView(props),
}));

it('keeps in sight what is typed in when the keyboard takes its room', () => {
  // Answers at once with left, top, width and height: the field covers 600 to 640.
  const field = { measureLayout: (_area: unknown, tell: (...place: number[]) => void) => tell(0, 600, 390, 40) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  render(<ScrollArea testID="page" />);
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('page'), 'layout', { nativeEvent: { layout: { height } } });
  // The first layout grows from a height of 0, so it must not scroll.
  layOut(800);
  expect(mockScrollTo).not.toHaveBeenCalled();
  // The field ends at 640, and 640 - 500 = 140 is the least scrolling that shows all of it.
  layOut(500);
  expect(mockScrollTo).toHaveBeenCalledWith({ y: 140 });
});
