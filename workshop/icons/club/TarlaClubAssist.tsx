/*
 * Draws the shared supportAgent outline as one grey shape on a 20 by 20 canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { supportAgent } from '#/icons/club/shapes';
import { Path } from '#/icons/vector';

export const TarlaClubAssist = CreateIcon(<Path d={supportAgent} fill="#999" />, '0 0 20 20');
