import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const NoMeals = CreateIcon(
  <>
    <Circle cx="25" cy="25" r="24" fill="none" stroke="#F7991D" strokeWidth="2" />
    <Path
      d="M4.5 25a20.5 20.5 0 1 1 41 0 20.5 20.5 0 1 1-41 0m26 .14V37a1 1 0 1 0 2 0V25.14a4.75 4.75 0 0 0 3.75-4.64V13a.75.75 0 0 0-1.5 0v7.5a3.25 3.25 0 0 1-2.33 3.12 1 1 0 0 0-1.84 0 3.25 3.25 0 0 1-2.33-3.12V13a.75.75 0 0 0-1.5 0v7.5a4.75 4.75 0 0 0 3.75 4.64m.45-5.14v-7a.75.75 0 0 0-1.5 0v7a.75.75 0 0 0 1.5 0m2.6-7a.75.75 0 0 0-1.5 0v7a.75.75 0 0 0 1.5 0zM17.5 23.02V37a1 1 0 0 0 2 0V23.02a4 4 0 0 0 2.02-1.86A6.6 6.6 0 0 0 22.3 18a6.3 6.3 0 0 0-1.11-3.68 3.4 3.4 0 0 0-2.69-1.52 3.4 3.4 0 0 0-2.69 1.52A6.3 6.3 0 0 0 14.7 18a6.6 6.6 0 0 0 .78 3.16 4 4 0 0 0 2.02 1.86"
      fill="#FFC375"
    />
    <Path d="M16.7 18.5a2.3 3 0 0 1 1.5-3" fill="none" stroke="#F7991D" strokeLinecap="round" strokeLinejoin="round" />
  </>,
);
