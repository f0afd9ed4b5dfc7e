import { act, render, screen } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { CustomModal } from '../CustomModal';
import { KeptPage } from '../KeptPage';
import { Text } from '../Text';

const Bags = () => <Text>{`${useSelector(({ bags }: { bags: number }) => bags)} bags`}</Text>;

test('a page comes back with what has changed meanwhile, and shows its dialog only in sight', () => {
  const store = createStore((state: { bags: number } = { bags: 1 }, { type }) =>
    type === 'add' ? { bags: state.bags + 1 } : state,
  );
  const page = (
    <>
      <Bags />
      <CustomModal visible title="Who are you?" />
    </>
  );
  const pageThatIs = (isHidden: boolean) => (
    <Provider store={store}>
      <KeptPage isHidden={isHidden}>{page}</KeptPage>
    </Provider>
  );
  const addBag = () => act(() => void store.dispatch({ type: 'add' }));
  const { rerender } = render(pageThatIs(false));
  addBag();
  expect(screen.getByText('2 bags')).toBeVisible();
  expect(screen.getByText('Who are you?')).toBeVisible();

  rerender(pageThatIs(true));
  expect(screen.queryByText('Who are you?', { includeHiddenElements: true })).toBeNull();
  addBag();
  rerender(pageThatIs(false));
  expect(screen.getByText('3 bags')).toBeVisible();
  expect(screen.getByText('Who are you?')).toBeVisible();
});
