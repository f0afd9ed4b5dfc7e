/*
 * Measures its children when the pointer or the focus reaches them and draws a hint beside them in
 * a `Portal`. The measured rectangle is the whole state: while there is one, the hint shows. From
 * it come the place of the box and that of its pointer.
 */
import { type CSSProperties, useRef, useState } from 'react';
import { View } from 'react-native';
import { Portal } from '#/components/Portal';
import type { TooltipProps } from './tooltipProps';

type Position = NonNullable<TooltipProps['position']>;

const gap = 10;

/** Where the box stands in the window, and on which side of its content the pointer is. */
const placeBeside: Record<Position, (anchor: DOMRect) => CSSProperties> = {
  // The box is moved up by its own height, which isn't known beforehand, so its lower edge meets
  // the top of the children.
  top: ({ left, top }) => ({ left, top, translate: '0 -100%', flexDirection: 'column' }),
  bottom: ({ left, bottom }) => ({ left, top: bottom + gap, flexDirection: 'column-reverse' }),
  // The default row puts the pointer after the content, on the side of the children.
  left: ({ left, top, height }) => ({ left: left - gap, top: top + height / 2, translate: '-100% -50%' }),
  right: ({ right, top, height }) => ({
    left: right + gap,
    top: top + height / 2,
    translate: '0 -50%',
    flexDirection: 'row-reverse',
  }),
};

const pointerSide = { top: 'Top', bottom: 'Bottom', left: 'Left', right: 'Right' } as const;

/**
 * A box without size but with thick borders, one of them coloured, shows as a triangle. Above or
 * below children 100 wide, its margin is 50 - 7 = 43, which puts the tip at their middle.
 */
function pointerStyle(position: Position, anchor: DOMRect): CSSProperties {
  const isUpright = position === 'top' || position === 'bottom';
  return {
    flexShrink: 0,
    width: 0,
    border: '7px solid transparent',
    [`border${pointerSide[position]}Color`]: '#333',
    alignSelf: isUpright ? 'flex-start' : 'center',
    marginLeft: isUpright ? anchor.width / 2 - 7 : 0,
  };
}

/** Shows a hint while the pointer or the focus is on its children. */
export function Tooltip({ children, content, position = 'top' }: TooltipProps) {
  const root = useRef<View & HTMLElement>(null);
  const [anchor, setAnchor] = useState<DOMRect>();
  // The rectangle counts from the window's corner, as does the fixed layer of the `Portal`.
  const show = () => setAnchor(root.current?.getBoundingClientRect());
  const hide = () => setAnchor(undefined);

  return (
    <View
      ref={root}
      style={{ cursor: 'pointer' }}
      onPointerEnter={show}
      onFocus={show}
      onPointerLeave={hide}
      onBlur={hide}
    >
      {children}
      {anchor && (
        <Portal>
          <div role="tooltip" style={{ ...box, ...placeBeside[position](anchor) }}>
            {content}
            <div style={pointerStyle(position, anchor)} />
          </div>
        </Portal>
      )}
    </View>
  );
}

const box: CSSProperties = { position: 'absolute', display: 'flex', alignItems: 'center', maxWidth: 500 };
