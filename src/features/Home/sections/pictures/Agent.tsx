import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path, Rect } from '#/icons/vector';

export const Agent = CreateIcon(
  <>
    <Path d="M10 200q0-66 65-66t65 66z" fill="#c30b12" />
    <Path d="M36 92q-8-64 39-66 47 2 39 66 4 30 6 44H30q2-14 6-44" fill="#4a2620" />
    <Path d="M62 112h26v28q-13 14-26 0z" fill="#e8a988" />
    <Path d="M52 138l23 26 23-26 8 3-31 37-31-37z" fill="#fff4e3" />
    <Path d="M66 162h18l-4 12 8 26H62l8-26z" fill="#ffcf06" />
    <Path d="M49 82q0-36 26-36t26 36q0 38-26 38T49 82" fill="#f5c3a5" />
    <Path d="M47 86q-2-46 30-46 26 0 26 44-10-8-14-24-16 18-42 26" fill="#4a2620" />
    <Path d="M64 80h.01M87 80h.01" stroke="#33231f" strokeWidth="6" strokeLinecap="round" />
    <Path d="M66 100q9 8 18 0" fill="none" stroke="#b5483c" strokeWidth="3" strokeLinecap="round" />
    <Path d="M40 84q-2-52 35-52t35 52" fill="none" stroke="#33414f" strokeWidth="6" />
    <Rect x="34" y="76" width="14" height="26" rx="7" fill="#33414f" />
    <Rect x="102" y="76" width="14" height="26" rx="7" fill="#33414f" />
    <Path d="M41 100q2 16 24 14" fill="none" stroke="#33414f" strokeWidth="3.5" />
    <Circle cx="67" cy="113" r="4" fill="#33414f" />
  </>,
  '0 0 150 200',
);
