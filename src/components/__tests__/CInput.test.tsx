import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CInput } from '#/components/CInput';
import { readName } from '#/utils/readEntry';

const onInputChange = jest.fn();

function Form(props: Partial<Parameters<typeof CInput>[0]>) {
  const [content, setContent] = useState('');
  const change = (text: string) => {
    setContent(text);
    onInputChange(text);
  };
  return <CInput {...props} isTextInput title="Entry" content={content} onInputChange={change} />;
}

it.each([
  [{ read: readName }, 'José ', 'Jose'],
  [{ isCode: true }, 'one-way', 'ONEWAY'],
  [{ keyboardType: 'email-address' }, 'asha@example.com ', 'asha@example.com'],
  [{}, 'Z12 34/5', 'Z12 34/5'],
] as const)('with %j "%s" stays in sight and is read as %j', (props, typed, value) => {
  render(<Form {...props} />);
  fireEvent.changeText(screen.getByLabelText('Entry'), typed);
  expect(onInputChange).toHaveBeenCalledWith(value);
  expect(screen.getByLabelText('Entry').props.value).toBe(typed);
});

it('shows what its form holds where that is another entry', () => {
  render(<CInput isTextInput title="Entry" content="Asha" read={readName} />);
  fireEvent.changeText(screen.getByLabelText('Entry'), 'Asha2');
  expect(screen.getByLabelText('Entry').props.value).toBe('Asha');
});
