import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from '#/icons/vector';

/** A faint tile behind a figure near (16, 25), both in the icon's fill. */
export const BenefitTile = ({ children }: { children: ReactNode }) => (
  <>
    <Rect width="32" height="50" rx="4" opacity="0.2" />
    {children}
  </>
);

interface InsuranceDiscProps {
  id: string;
  size?: number;
  children: ReactNode;
}

/** A disc in the icon's colour, and a white figure that ends at its edge. */
export const InsuranceDisc = ({ id, size = 36, children }: InsuranceDiscProps) => (
  <>
    <Defs>
      <ClipPath id={id}>
        <Rect width={size} height={size} rx={size / 2} />
      </ClipPath>
    </Defs>
    <Rect width={size} height={size} rx={size / 2} fill="currentColor" />
    <G fill="#fff" clipPath={`url(#${id})`}>
      {children}
    </G>
  </>
);

/** A white disc in a faint ring. */
export const VoucherDisc = ({ opacity = '0.1', children }: { opacity?: string; children: ReactNode }) => (
  <>
    <Circle cx="21" cy="21" r="21" fill="#000" opacity={opacity} />
    <Circle cx="21" cy="21" r="19" fill="#FFF" />
    {children}
  </>
);

export const SmallCase = () => (
  <>
    <Path
      d="M6.5 4V2A2 2 0 0 1 8.5 0h4a2 2 0 0 1 2 2v2H19a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2z"
      fill="#F7941D"
    />
    <Path d="M8 4V2.2a.7.7 0 0 1 .7-.7h3.6a.7.7 0 0 1 .7.7V4z" fill="#FFF" />
    <Rect x="1.5" y="5.5" width="18" height="11" rx="0.8" fill="#FFEBD4" />
  </>
);
