import { CreateIcon, type IconComponent } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { Circle, G, Path, Rect } from '#/icons/vector';
import type { VoucherPictureName } from './model/rules/clubVouchers';

const plate = (
  <>
    <Circle cx="30" cy="34" r="15" fill="#fff" />
    <Circle cx="30" cy="34" r="10" fill="#ffe2bd" />
    <Path d="M10 22v8q0 3 2.500 3v15M15 22v8q0 3-2.500 3M12.500 22v9" stroke="#fff" strokeWidth="2" fill="none" />
    <Path d="M49 22q-4 6-2 13h2v13" stroke="#fff" strokeWidth="2" fill="none" />
  </>
);

const plane = (transform: string) => <Path d={aircraft} fill="#fff" transform={transform} />;

/** Each stands on a strip in the colour of its kind. */
export const voucherPictures: Readonly<
  Record<VoucherPictureName, { readonly Picture: IconComponent; readonly color: string }>
> = {
  flight: { color: '#c30b12', Picture: CreateIcon(plane('translate(30 29) rotate(45) scale(1.900)'), '0 0 60 60') },
  meal: { color: '#f7941d', Picture: CreateIcon(plate, '0 0 60 60') },
  birthday: {
    color: '#d0568c',
    Picture: CreateIcon(
      <>
        <Path d="M14 34q4 5 8 0t8 0 8 0 8 0v15H14z" fill="#fff" />
        <Path d="M14 32v-4a4 4 0 0 1 4-4h24a4 4 0 0 1 4 4v4q-4 5-8 0t-8 0-8 0-8 0" fill="#ffe2bd" />
        <Path d="M22 24v-7M30 24v-7M38 24v-7" stroke="#fff" strokeWidth="2.500" />
        <Path d="M22 14v.01M30 14v.01M38 14v.01" stroke="#ffcf06" strokeWidth="4" strokeLinecap="round" />
      </>,
      '0 0 60 60',
    ),
  },
  cancellation: {
    color: '#33414f',
    Picture: CreateIcon(
      <>
        {plane('translate(26 27) rotate(45) scale(1.500)')}
        <Circle cx="43" cy="43" r="9" fill="#f7941d" />
        <Path d="M39.500 39.500l7 7m0-7l-7 7" stroke="#fff" strokeWidth="2.500" strokeLinecap="round" />
      </>,
      '0 0 60 60',
    ),
  },
  tarlamax: {
    color: '#9e7c1a',
    Picture: CreateIcon(
      <>
        <Path d="M19 14h9a4 4 0 0 1 4 3l4 17h7a3 3 0 0 1 0 7H27a5 5 0 0 1-5-4l-5-19a3 3 0 0 1 2-4z" fill="#fff" />
        <Path d="M28 41h5v6h-5z" fill="#fff" />
        <Path
          d="M42 12l2 4.500 5 .5-3.700 3.300 1 4.700-4.300-2.500-4.300 2.500 1-4.700-3.700-3.300 5-.5z"
          fill="#ffcf06"
        />
      </>,
      '0 0 60 60',
    ),
  },
};

export const PointsPicture = CreateIcon(
  <>
    <Circle cx="15" cy="15" r="15" fill="#f7941d" />
    <Circle cx="15" cy="15" r="11.500" fill="#ffcf06" />
    <Path
      d="m15 7 2.300 4.900 5.300.7-3.900 3.700 1 5.300L15 19l-4.700 2.600 1-5.300-3.900-3.700 5.300-.7z"
      fill="#c30b12"
    />
  </>,
  '0 0 30 30',
);

export const VoucherRowPicture = CreateIcon(
  <>
    <Path
      d="M3 6h24a2 2 0 0 1 2 2v3.500a3.500 3.500 0 0 0 0 7V22a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2v-3.500a3.500 3.500 0 0 0 0-7V8a2 2 0 0 1 2-2"
      fill="#c30b12"
    />
    <Path d="M20 8v14" stroke="#fff" strokeWidth="1.500" strokeDasharray="2 2" />
  </>,
  '0 0 30 30',
);

/** An empty list. */
export const NothingPicture = CreateIcon(
  <>
    <Circle cx="40" cy="40" r="40" fill="#eee" />
    <Rect x="24" y="20" width="32" height="42" rx="3" fill="#fff" />
    <G stroke="#ccc" strokeWidth="3" strokeLinecap="round">
      <Path d="M31 31h18M31 40h18M31 49h10" />
    </G>
  </>,
  '0 0 80 80',
);

export const GiftPicture = CreateIcon(
  <>
    <Rect x="6" y="18" width="28" height="18" rx="2" fill="#f7941d" />
    <Rect x="4" y="12" width="32" height="8" rx="2" fill="#ffb55c" />
    <Path d="M18 12h4v24h-4z" fill="#c30b12" />
    <Path d="M20 12q-10-1-9-6t9 6q10-1 9-6t-9 6" fill="none" stroke="#c30b12" strokeWidth="2.5" />
  </>,
  '0 0 40 40',
);

export const SuitcasePicture = CreateIcon(
  <>
    <Path d="M15 12V6h10v6" fill="none" stroke="#33414f" strokeWidth="2.5" />
    <Rect x="8" y="12" width="24" height="23" rx="3" fill="#c30b12" />
    <Path d="M15 12v23M25 12v23" stroke="#810005" strokeWidth="2" />
  </>,
  '0 0 40 40',
);

export const LoungePicture = CreateIcon(
  <>
    <Path d="M11 20V11a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v9z" fill="#ffb55c" />
    <Rect x="5" y="17" width="7" height="15" rx="3" fill="#f7941d" />
    <Rect x="28" y="17" width="7" height="15" rx="3" fill="#f7941d" />
    <Path d="M12 21h16v11H12z" fill="#f7941d" />
    <Path d="M10 32v4M30 32v4" stroke="#33414f" strokeWidth="2.5" />
  </>,
  '0 0 40 40',
);

export const CheckInPicture = CreateIcon(
  <>
    <Rect x="4" y="9" width="32" height="22" rx="3" fill="#33414f" />
    <Path d="M8 14h24M8 26h9" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
    <Circle cx="28" cy="25" r="8" fill="#1caf5e" />
    <Path d="M24.5 25l2.5 2.5 4.5-5" fill="none" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
  </>,
  '0 0 40 40',
);
