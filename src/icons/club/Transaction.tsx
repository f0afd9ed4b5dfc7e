import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const Transaction = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" />
    <Path
      d="M17 6.5A2.5 2.5 0 0 1 19.5 9v8a2.5 2.5 0 0 1-2.5 2.5H9A2.5 2.5 0 0 1 6.5 17V9A2.5 2.5 0 0 1 9 6.5zm-1.15 7.73V10a.65.65 0 1 0-1.3 0v4.23l-.69-.69a.65.65 0 1 0-.92.92l1.8 1.8a.65.65 0 0 0 .92 0l1.8-1.8a.65.65 0 0 0-.92-.92zm-5.7-2.46V16a.65.65 0 0 0 1.3 0v-4.23l.69.69a.65.65 0 1 0 .92-.92l-1.8-1.8a.65.65 0 0 0-.92 0l-1.8 1.8a.65.65 0 0 0 .92.92z"
      fill="#F7941D"
    />
  </>,
);
