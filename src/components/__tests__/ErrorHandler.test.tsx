import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ErrorHandler } from '#/components/ErrorHandler';
import { ErrorItem } from '#/utils/errorItem';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

let show: (item: ErrorItem) => void;

/** Keeps the list as the app's store does. */
function Host() {
  const [items, setItems] = useState<readonly ErrorItem[]>([]);
  show = (item) => act(() => setItems((listed) => [...listed, item]));
  return (
    <ErrorHandler
      errorList={items}
      deleteError={(item) => setItems((listed) => listed.filter(({ id }) => id !== item.id))}
    />
  );
}

const notice = (fields: ErrorItem) => new ErrorItem({ id: 'search', status: 400, action: 'DISMISS', ...fields });

it('removes each notice after its own time', () => {
  render(<Host />);
  show(notice({ description: 'Default' }));
  show(notice({ id: 'check-in', status: 500, description: 'Long', duration: 60_000 }));

  wait(4999);
  expect(screen.queryByText('Default')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Default')).not.toBeOnTheScreen();
  wait(54_999);
  expect(screen.queryByText('Long')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Long')).not.toBeOnTheScreen();
});

it('gives a later notice with the same id its full time', () => {
  const callback = jest.fn();
  render(<Host />);
  show(notice({ description: 'First', callback }));
  wait(4000);
  fireEvent.press(screen.getByText('DISMISS'));
  expect(callback).toHaveBeenCalledTimes(1);

  show(notice({ description: 'Second' }));
  wait(4999);
  expect(screen.queryByText('Second')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Second')).not.toBeOnTheScreen();
});
