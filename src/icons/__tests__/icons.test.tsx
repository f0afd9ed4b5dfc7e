import { render, screen } from '@testing-library/react-native';
import { CreateIcon, type IconComponent, type IconProps } from '../CreateIcon';
import { Path } from '../vector';
import { rootProps } from '../vector.web';

const drawing = <Path d="M0 0h5v5z" />;
const Scaled = CreateIcon(drawing, '0 0 10 6');
const Unscaled = CreateIcon(drawing);

const rootOf = (Icon: IconComponent, props: IconProps) => {
  render(<Icon {...props} />);
  return screen.getByTestId(props.testID || 'svg-img').props;
};

test.each([
  ['keeps its own view box at any size', Scaled, { width: 20, height: 20 }, { vbWidth: 10, vbHeight: 6 }],
  [
    'takes the view box of its caller first',
    Scaled,
    { width: 20, height: 20, viewBox: '0 0 4 3' },
    { vbWidth: 4, vbHeight: 3 },
  ],
  ['without a view box is not scaled', Unscaled, { width: 18, height: 12 }, { vbWidth: 18, vbHeight: 12 }],
  ['fills its size', Scaled, { width: 20, height: 20, aspectRatio: '' }, { align: 'none' }],
  [
    'keeps its proportions on request',
    Scaled,
    { width: 20, height: 20, aspectRatio: 'xMidYMid meet' },
    { align: 'xMidYMid', meetOrSlice: 0 },
  ],
])('an icon %s', (_, Icon, props, expected) => {
  expect(rootOf(Icon, props)).toMatchObject(expected);
});

test('empty colours and an empty test id take their defaults', () => {
  const plain = render(<Scaled />).toJSON();
  expect(JSON.stringify(render(<Scaled testID="" fill="" color="" />).toJSON())).toBe(JSON.stringify(plain));
});

test('in a browser only the close icons stay on screen, and only on the page of add-ons', () => {
  const raised = { position: 'relative', top: -1 } as const;
  const styleAt = (pathname: string, name?: string) => {
    Object.assign(globalThis, { window: { ...globalThis.window, location: { pathname } } });
    return rootProps('svg-img', raised, name).style;
  };
  expect(styleAt('/trips/details/addons', 'closebutton')).toEqual({ position: 'fixed' });
  expect(styleAt('/trips/details/addons')).toBe(raised);
  expect(styleAt('/trips/details/addons/meals', 'closebutton')).toBe(raised);
});
