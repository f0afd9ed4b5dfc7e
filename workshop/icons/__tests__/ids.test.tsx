/*
 * Renders each icon of both icon modules and checks that every name found in its drawing starts
 * with the icon's export name and a hyphen.
 */
import { render } from '@testing-library/react-native';
import * as icons from '#/icons';
import type { IconComponent } from '#/icons/CreateIcon';
import * as shownHereOnly from '..';

test('ids inside drawings begin with the icon that they belong to', () => {
  const idsOf = (Icon: IconComponent) => {
    const drawn = JSON.stringify(render(<Icon width={10} height={10} />).toJSON());
    return [...drawn.matchAll(/"name":"([^"]+)"/g)].map(([, id]) => id);
  };
  const ids = Object.entries({ ...icons, ...shownHereOnly }).flatMap(([name, Icon]) =>
    idsOf(Icon).map((id) => ({ name, id })),
  );
  // Without this, a pattern that matched nothing would let the check below pass on an empty list.
  expect(ids).not.toHaveLength(0);
  expect(ids.filter(({ name, id }) => !id?.startsWith(`${name}-`))).toEqual([]);
});
