/*
 * Paints a travel scene on a 165 by 180 canvas: two people and a red suitcase under a sky with
 * clouds and an aircraft, and a potted plant at the left. SVG paints in document order, so the
 * pale pink blob has to stay first and each later shape covers what it overlaps. The scene is
 * split into groups for the sky, the left figure, the right figure, the suitcase and the plant.
 * The sky group's opacity of 0.833 fades its clouds and aircraft together, while the other groups
 * only hold their parts together.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path, Rect } from '#/icons/vector';

/**
 * The aircraft is drawn around its own origin with its nose to the right. Its negative x scale
 * mirrors it, then it is turned 20 degrees and moved: local (10, 0) becomes (-14, 0), then about
 * (-13.2, -4.8), and lands near (68.8, 19.2), so the nose points up and left. Each head is tilted
 * by a rotation about a point near the neck, which keeps it on the body. The large cloud's shadow
 * is the same path 1.5 lower, drawn first. The lettering on the suitcase is turned by -90 degrees,
 * so it reads from bottom to top.
 */
export const LoginIllustration = CreateIcon(
  <>
    <Path
      d="M78 0c34-1 61 10 75 38 11 22 13 50 11 76-3 41-38 66-83 66S6 162 1 119c-4-35 2-69 16-92C30 8 51 1 78 0"
      fill="#FFF0F0"
    />
    <G opacity="0.833">
      <Path
        d="M87.3 11.8a5 5 0 0 1 4.7-4 5 5 0 0 1 4.8 4.1 3.2 3.2 0 0 1 4 3.8 2 2 0 0 1-2 2.5H86a2 2 0 0 1-2-2.5 3.2 3.2 0 0 1 3.3-3.9"
        fill="#F4F4F4"
      />
      <Path
        d="M63 15a3 3 0 0 1 6 0 2 2 0 0 1 2.5 2.4 1.3 1.3 0 0 1-1.2 1.6h-8a1.3 1.3 0 0 1-1.3-1.6 2 2 0 0 1 2-2.4"
        fill="#F8F7F7"
      />
      <Path
        d="M94 31a3 3 0 0 1 6 0 2 2 0 0 1 2.5 2.4 1.3 1.3 0 0 1-1.2 1.6h-8a1.3 1.3 0 0 1-1.3-1.6 2 2 0 0 1 2-2.4"
        fill="#EDEDED"
      />
      <G transform="translate(82 24) rotate(20) scale(-1.4 1.4)">
        <Path d="m-9.5-1.5-1.5-4h2l4 4zm12 .5-4-4h-1.8l1.1 4z" fill="#C30B12" />
        <Path d="M-9.8-1.6H4.6C7.5-1.6 9.8-.2 9.8.8S8 2 6.6 2H-6C-8.2 2-9.4.8-9.8-1.6" fill="#C30B12" />
        <Path d="M-9 .4H9.7C9.9 1.5 8 2 6.6 2H-6c-1.6 0-2.5-.7-3-1.6" fill="#FFCBCB" />
        <Path d="m3.4.4-6.6 5.8h-2.2L-2.8.4z" fill="#C30B12" />
        <Path d="M5.3-1h.9c1 .2 1.7.6 2.1 1h-3z" fill="#FFF" />
      </G>
      <Path
        d="M63.9 34.7a4 4 0 0 1 4.1-3.5 4 4 0 0 1 4.2 3.6 2.8 2.8 0 0 1 3.4 3.3 2 2 0 0 1-1.6 2.2H62.8a2 2 0 0 1-1.7-2.2 2.8 2.8 0 0 1 2.8-3.4"
        fill="#000"
        opacity="0.03"
      />
      <Path
        d="M63.9 33.2a4 4 0 0 1 4.1-3.5 4 4 0 0 1 4.2 3.6 2.8 2.8 0 0 1 3.4 3.3 2 2 0 0 1-1.6 2.2H62.8a2 2 0 0 1-1.7-2.2 2.8 2.8 0 0 1 2.8-3.4"
        fill="#FFF"
      />
      <Path
        d="M82 36.6a2.1 2.1 0 0 1 4 0 1.4 1.4 0 0 1 1.8 1.7 1 1 0 0 1-.8 1.1h-5.6a1 1 0 0 1-.9-1.1 1.4 1.4 0 0 1 1.4-1.7"
        fill="#F2F2F2"
      />
    </G>
    <G>
      <Rect x="37" y="63" width="14" height="31" rx="5" fill="#363636" />
      <Path d="M46 96h16l-1 30 1 31h-6l-3-30-3 30h-6z" fill="#3C354C" />
      <Path d="m53.5 100-.5 27-3 30h-3z" fill="#000" opacity="0.1" />
      <Path d="M45 157h6c2.5 1 4.5 2.5 5 5h-9.5a1.5 1.5 0 0 1-1.5-1.5z" fill="#3F3D56" />
      <Path d="M45 157h6c2.5 1 4.5 2.5 5 5h-9.5a1.5 1.5 0 0 1-1.5-1.5z" fill="#872B2F" opacity="0.865" />
      <Path d="M56 157h6c2.5 1 4.5 2.5 5 5h-9.5a1.5 1.5 0 0 1-1.5-1.5z" fill="#872B2F" />
      <Rect x="51" y="54" width="6" height="9" rx="2.5" fill="#FBBEBE" />
      <Path d="M45 98V68a7 7 0 0 1 7-7h4a6 6 0 0 1 6 6v31z" fill="#872B2F" />
      <Path d="m47 62 3 20-3 12" fill="none" stroke="#363636" strokeWidth="2" />
      <G transform="rotate(14 54 58)">
        <Circle cx="57" cy="50" r="6.5" fill="#FBBEBE" />
        <Path d="M62 45.5c-2.5 1.5-5 1.5-6.5.5.5 3-.5 5.5-2.5 7.5-3.5-2-4.5-6-2.5-9.5s9-4.5 11.5 1.5" fill="#3F3D56" />
      </G>
      <Path
        d="m55 68 3 13 9-2"
        fill="none"
        stroke="#872B2F"
        strokeWidth="5.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="m57.5 83.5 9.5-2" fill="none" stroke="#000" opacity="0.1" />
      <Circle cx="69.5" cy="78.5" r="2.4" fill="#FBBEBE" />
    </G>
    <G>
      <Path d="M74 98h15l1 28-2 31h-5.5l-2-29-1.5 29h-5.5z" fill="#3F3D56" />
      <Path d="m81 100-.5 28 2 29h2z" fill="#000" opacity="0.1" />
      <Path d="M73.5 157H79v5h-9.5c.5-2.5 2-4.3 4-5m9 0H88v5h-9.5c.5-2.5 2-4.3 4-5" fill="#872B2F" />
      <Rect x="79" y="56" width="5.5" height="8" rx="2.5" fill="#FBBEBE" />
      <Path d="M75 99V68a6 6 0 0 1 6-6h3a5 5 0 0 1 5 5v32z" fill="#F2F2F2" />
      <Path d="M80 62h4a7 7 0 0 1 7 7l2 35H82z" fill="#872B2F" />
      <G transform="rotate(-14 82 58)">
        <Circle cx="79" cy="52" r="6" fill="#FBBEBE" />
        <Path d="M74 47.5c3 1.8 5.5 1.8 7 1 0 3 1 5.5 2.8 7 2.7-2.5 3-6.5 1-9.5C82 42 76 42.5 74 47.5" fill="#3F3D56" />
        <Circle cx="86.5" cy="44.5" r="3.2" fill="#3F3D56" />
      </G>
      <Rect x="70.5" y="70" width="2.5" height="8" rx="0.8" fill="#3E3737" transform="rotate(-12 72 74)" />
      <Path
        d="m86 69-2 13-8-4"
        fill="none"
        stroke="#872B2F"
        strokeWidth="5.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx="73.5" cy="77" r="2.4" fill="#FBBEBE" />
    </G>
    <G>
      <G fill="none" stroke="#C1BFBF" strokeWidth="1.6">
        <Path d="M100 114V93h12v21" />
      </G>
      <G fill="#C1BFBF">
        <Circle cx="99" cy="157" r="2" />
        <Circle cx="111" cy="157" r="2" />
        <Circle cx="115.5" cy="156.5" r="2" />
        <Circle cx="119" cy="155.5" r="2" />
      </G>
      <Path d="M113 112h5a3 3 0 0 1 3 3v37a3 3 0 0 1-3 3h-5z" fill="#B10A10" />
      <Rect x="95" y="112" width="20" height="43" rx="3" fill="#C30B12" />
      <Circle cx="102.9" cy="148.3" r="0.8" fill="#FCD800" />
      <Circle cx="105.0" cy="146.8" r="0.8" fill="#FCD20A" />
      <Circle cx="107.1" cy="148.3" r="0.8" fill="#FAC113" />
      <Circle cx="100.8" cy="147.6" r="0.8" fill="#F9BD15" />
      <Circle cx="103.2" cy="145.0" r="0.8" fill="#F9BB16" />
      <Circle cx="106.8" cy="145.0" r="0.8" fill="#F9B517" />
      <Circle cx="109.2" cy="147.6" r="0.8" fill="#F8A81B" />
      <Circle cx="98.7" cy="147.0" r="0.8" fill="#F9A81A" />
      <Circle cx="101.1" cy="143.7" r="0.8" fill="#F7A51C" />
      <Circle cx="105.0" cy="142.4" r="0.8" fill="#F7A11C" />
      <Circle cx="108.9" cy="143.7" r="0.8" fill="#F79A1D" />
      <Circle cx="111.3" cy="147.0" r="0.8" fill="#F7991D" />
      <Path
        d="m0 0 1.3 4 1.3-4M6 0H4v4h2M4 2h1.7m1.8-2v4h2M14 2a1.6 2 0 1 1-3.2 0A1.6 2 0 0 1 14 2m1.6 2V0h1.2a1.1 1.1 0 0 1 0 2.2h-1.2m1.2 0L18 4m1.2 0 1.3-4 1.3 4m-2.1-1.3h1.6"
        fill="none"
        stroke="#FFF"
        strokeWidth="0.7"
        transform="translate(103 138.5) rotate(-90)"
      />
    </G>
    <G>
      <Path d="M37 156c-2-5 2.5-8 .5-13" fill="none" stroke="#3F3D56" strokeWidth="4" />
      <G fill="#57B894">
        <Circle cx="37" cy="139" r="4" />
        <Circle cx="33.5" cy="145" r="3.5" />
        <Circle cx="41" cy="146" r="3.5" />
        <Circle cx="34" cy="151" r="3" />
      </G>
      <Path d="M37 135a4 4 0 0 1 0 8zm4 7.5a3.5 3.5 0 0 1 0 7z" fill="#000" opacity="0.1" />
      <Path d="M30 154h14l-2 7a1.5 1.5 0 0 1-1.5 1h-7a1.5 1.5 0 0 1-1.5-1z" fill="#656380" />
      <Path d="M30 154h14l-.5 2h-13z" fill="#000" opacity="0.2" />
    </G>
  </>,
  '0 0 165 180',
);
