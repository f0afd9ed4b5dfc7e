/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { OutsideAlerter } from '../OutsideAlerter.web';

jest.mock('react-native', () => jest.requireActual('react-native-web'));
jest.mock('#/platform/arrowKeys', () => jest.requireActual('#/platform/arrowKeys.web'));

const close = jest.fn();
const page = document.body.appendChild(document.createElement('div'));
const root = createRoot(page);

const show = (visible: boolean) =>
  act(() =>
    root.render(
      <>
        <OutsideAlerter visible={visible} onClickHandler={close}>
          <button type="button" aria-expanded={visible} id="trigger" />
          {visible && (
            <>
              <input id="search" />
              <button type="button" disabled />
              <button type="button" id="choice" />
            </>
          )}
        </OutsideAlerter>
        <input id="elsewhere" />
      </>,
    ),
  );

const find = (id: string) => document.getElementById(id) ?? page;
const send = (id: string, event: Event) => act(() => find(id).dispatchEvent(event));
const click = (id: string) => send(id, new Event('pointerdown', { bubbles: true }));
const press = (key: string) =>
  send(document.activeElement?.id ?? '', new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));

beforeEach(() => close.mockClear());
afterAll(() => {
  act(() => root.unmount());
  Reflect.deleteProperty(globalThis, 'fetch'); // else the phones' one loads while the page is taken down, and complains
});

it('closes for whatever happens outside, and for Escape', () => {
  show(true);
  click('choice');
  find('search').focus();
  expect(close).not.toHaveBeenCalled();

  click('elsewhere');
  expect(close).toHaveBeenCalledTimes(1);
  find('elsewhere').focus();
  expect(close).toHaveBeenCalledTimes(2);
  press('Escape');
  expect(close).toHaveBeenCalledTimes(3);
});

it('says nothing while closed', () => {
  show(false);
  click('elsewhere');
  find('elsewhere').focus();
  press('Escape');
  expect(close).not.toHaveBeenCalled();
});

it('is walked with the arrow keys, and gives the focus back to its trigger', () => {
  show(true);
  find('search').focus();
  press('ArrowDown');
  expect(document.activeElement?.id).toBe('choice');

  show(false);
  expect(document.activeElement?.id).toBe('trigger');
});
