/*
 * Draws wide scenes as vector pictures, each passed to CreateIcon together with the view box 0 0
 * 390 192. Elements paint in the order they are written, so each scene lays down Backdrop first
 * and puts nearer things later. Seat and Aeroplane come in their own larger coordinates, so a
 * group around each moves and shrinks them into place. Colours are fixed here, and the palettes
 * below touch only the backdrop.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path, Rect } from '#/icons/vector';
import { Aeroplane, Seat } from './shapes';

/**
 * The keys are the props of Backdrop, whose type is taken from this palette. A key added here must
 * be added to the other palettes too.
 */
const sand = { wall: '#ffe9cf', light: '#fff4e3', floor: '#f3cf9f' };
const rose = { wall: '#ffe3dc', light: '#fff1ee', floor: '#f2bfb2' };
const sky = { wall: '#d9eef3', light: '#edf8fa', floor: '#a9d3dc' };

/**
 * The light circle reaches from y -18 to 238, beyond the picture. The floor is painted last to
 * cover its lower part, so things that stand on the ground should end near y 166.
 */
const Backdrop = ({ wall, light, floor }: typeof sand) => (
  <>
    <Path d="M0 0h390v192H0z" fill={wall} />
    <Circle cx="195" cy="110" r="128" fill={light} />
    <Path d="M0 166h390v26H0z" fill={floor} />
  </>
);

/**
 * At scale .42 the seat's 340 units become about 143, so from y 22 its feet end near 165, just
 * above the floor's edge. The white cloud needs to follow the blue pane it lies on.
 */
export const TarlaMaxPicture = CreateIcon(
  <>
    <Backdrop {...sand} />
    <Rect x="272" y="28" width="54" height="72" rx="25" fill="#fff" />
    <Rect x="279" y="35" width="40" height="58" rx="19" fill="#9fd6e8" />
    <Path d="M284 78a8 8 0 0 1 9-7 10 10 0 0 1 19 2 7 7 0 0 1 5 9q-9 11-18 11-10 0-15-15" fill="#fff" />
    <G transform="translate(118 22) scale(.42)">
      <Seat fill="#c30b12" />
    </G>
    <Path d="M228 122h84v7h-84z" fill="#8a5a2b" />
    <Path d="M234 129h6v39h-6zm66 0h6v39h-6z" fill="#6b4420" />
    <Path d="M242 114h34l-5 8h-24z" fill="#d9a066" />
    <Path d="M247 114q12-16 24 0z" fill="#1f7a4d" />
    <Path d="M286 104h14l-3 18h-8z" fill="#9fd6e8" />
  </>,
  '0 0 390 192',
);

/**
 * The sandwich is a pile of ever smaller triangles on the same base, y 148. Painted in another
 * order, the big ones would hide the fillings. The steam needs fill none, since an open path is
 * otherwise filled with black.
 */
export const TarlaCafePicture = CreateIcon(
  <>
    <Backdrop {...rose} />
    <Path d="M110 150h170l-14 18H124z" fill="#8a5a2b" />
    <Path d="m122 148 48-56 56 56z" fill="#f6d79b" />
    <Path d="m122 148 48-56 6 6-42 50z" fill="#c98f45" />
    <Path d="m140 148 33-38 38 38z" fill="#1f7a4d" />
    <Path d="m148 148 26-28 28 28z" fill="#c30b12" />
    <Path d="m156 148 19-19 19 19z" fill="#fff4e3" />
    <Path d="M218 104h48l-5 40a6 6 0 0 1-6 5h-26a6 6 0 0 1-6-5z" fill="#c30b12" />
    <Path d="M265 112h8a10 10 0 0 1 0 22h-11l1-6h9a5 5 0 0 0 0-10h-8z" fill="#c30b12" />
    <Path d="M214 97h56v9h-56z" fill="#810005" />
    <Path d="m242 116 3 6 7 1-5 5 1 7-6-3-6 3 1-7-5-5 7-1z" fill="#ffcf06" />
    <Path
      d="M231 88c-6-8 6-12 0-22m20 22c-6-8 6-12 0-22"
      fill="none"
      stroke="#e9a294"
      strokeWidth="4"
      strokeLinecap="round"
    />
  </>,
  '0 0 390 192',
);

/**
 * Both cases end at y 156 (56 + 100 and 86 + 70), the top of the platform. Their handles are
 * painted before them and run 2 units behind the case, which leaves no gap at the joint.
 */
export const BaggagePicture = CreateIcon(
  <>
    <Backdrop {...sky} />
    <Path d="M112 156h150a6 6 0 0 1 6 6v8H106v-8a6 6 0 0 1 6-6" fill="#33414f" />
    <Path
      d="M262 66h26a6 6 0 0 1 6 6v30a6 6 0 0 1-6 6h-8v62h-10v-62h-8a6 6 0 0 1-6-6V72a6 6 0 0 1 6-6"
      fill="#33414f"
    />
    <Path d="M262 73h26v14h-26z" fill="#7ee0a6" />
    <Path d="M128 42h30v16h-6V48h-18v10h-6z" fill="#5b0a0c" />
    <Rect x="114" y="56" width="58" height="100" rx="8" fill="#c30b12" />
    <Path d="M126 66h5v80h-5zm14 0h5v80h-5zm14 0h5v80h-5z" fill="#810005" />
    <Path d="M196 74h26v14h-6v-8h-14v8h-6z" fill="#8a5a2b" />
    <Rect x="180" y="86" width="58" height="70" rx="8" fill="#f7941d" />
    <Path d="M180 106h58v8h-58z" fill="#ffcf06" />
    <Path d="M204 104h10v14h-10z" fill="#8a5a2b" />
  </>,
  '0 0 390 192',
);

/**
 * The ticket and all that is printed on it turn together by -7 degrees about 190 96, close to its
 * middle. The round badge stays outside that group and so remains upright. In the bar code each z
 * returns to the bar's top left corner, from which the next m counts: 234, 242, 248, 258, 264.
 */
export const PrevoPicture = CreateIcon(
  <>
    <Backdrop {...sand} />
    <G transform="rotate(-7 190 96)">
      <Path d="M106 52h116v88H106a8 8 0 0 1-8-8V60a8 8 0 0 1 8-8" fill="#fff" />
      <Path d="M222 52h54a8 8 0 0 1 8 8v72a8 8 0 0 1-8 8h-54z" fill="#ffe1a8" />
      <Path d="M106 52h170a8 8 0 0 1 8 8v14H98V60a8 8 0 0 1 8-8" fill="#c30b12" />
      <Path d="M222 78v58" stroke="#e0c9a8" strokeWidth="3" strokeDasharray="5 5" />
      <G transform="translate(124 102) scale(.2)">
        <Aeroplane fill="#c30b12" />
      </G>
      <Path
        d="M112 124h64v5h-64zm122-38h5v42h-5zm8 0h3v42h-3zm6 0h7v42h-7zm10 0h3v42h-3zm6 0h6v42h-6z"
        fill="#33414f"
      />
    </G>
    <Circle cx="278" cy="52" r="30" fill="#ffcf06" />
    <Path d="m278 32 6 12.5 13.7 1.9-10 9.5 2.5 13.6-12.2-6.6-12.2 6.6 2.5-13.6-10-9.5 13.7-1.9z" fill="#c30b12" />
  </>,
  '0 0 390 192',
);

/**
 * The seats differ only in colour and in x, 104 units apart. The backpack is painted last, in
 * front of the second seat, and ends at y 114, just above the cushion, whose top is at 26 + 220 ×
 * .41, about 116.
 */
export const ExtraSeatPicture = CreateIcon(
  <>
    <Backdrop {...sky} />
    <G transform="translate(98 26) scale(.41)">
      <Seat fill="#c30b12" />
    </G>
    <G transform="translate(202 26) scale(.41)">
      <Seat fill="#f7941d" />
    </G>
    <Path d="M228 66q0-14 14-14h12q14 0 14 14v48h-40z" fill="#1a8f9c" />
    <Path d="M233 88h30v22h-30z" fill="#137884" />
    <Path d="M241 52v-4a7 7 0 0 1 14 0v4h-4v-4a3 3 0 0 0-6 0v4z" fill="#0d5660" />
  </>,
  '0 0 390 192',
);

/**
 * The box and the glass both end at y 128, where the table top begins. The plus sign spans 262 to
 * 290 and 42 to 70, so its middle is that of the disc, 276 56; move the two together.
 */
export const TarlaPlusPicture = CreateIcon(
  <>
    <Backdrop {...rose} />
    <G transform="translate(104 26) scale(.41)">
      <Seat fill="#c30b12" />
    </G>
    <Path d="M214 128h84v7h-84z" fill="#8a5a2b" />
    <Path d="M220 135h6v32h-6zm66 0h6v32h-6z" fill="#6b4420" />
    <Path d="M222 108h42v20h-42z" fill="#ffcf06" />
    <Path d="M219 103h48v7h-48z" fill="#f7941d" />
    <Path d="M274 104h16l-3 24h-10z" fill="#1a8f9c" />
    <Path d="M280 94h3v10h-3z" fill="#33414f" />
    <Circle cx="276" cy="56" r="24" fill="#f7941d" />
    <Path d="M272 42h8v10h10v8h-10v10h-8V60h-10v-8h10z" fill="#fff" />
  </>,
  '0 0 390 192',
);
