import { closeBeforeLeaving, onceInPlace, openDialogs, rememberPage } from '../openDialogs';

const history = { state: { idx: 2 }, go: jest.fn() };
const arriveAt = (idx: number) => {
  history.state = { idx };
  const event = { stopImmediatePropagation: jest.fn() };
  closeBeforeLeaving(event as never);
  return event.stopImmediatePropagation;
};

it('closes the dialog in place of the page, and lets nothing else write over the page before meanwhile', () => {
  Object.assign(window, { history });
  const done: string[] = [];
  rememberPage({ hash: '' });
  // Takes itself off the list, as a closing dialog does; the last arrival then finds none open and
  // goes through.
  openDialogs.push(() => {
    done.push('closed');
    openDialogs.pop();
  });

  // The page stands at index 2, so an arrival at 1 is stopped and answered with one step forward.
  expect(arriveAt(1)).toHaveBeenCalled();
  expect(history.go).toHaveBeenCalledWith(1);
  // Has to wait, since the history still stands at the entry before the page and a change of
  // address would overwrite that one.
  onceInPlace(() => done.push('address replaced'));
  expect(done).toEqual([]);

  expect(arriveAt(2)).toHaveBeenCalled();
  expect(done).toEqual(['closed', 'address replaced']);
  expect(arriveAt(1)).not.toHaveBeenCalled();
});
