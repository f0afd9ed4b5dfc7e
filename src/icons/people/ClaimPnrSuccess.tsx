import { CreateIcon } from '../CreateIcon';
import { Defs, LinearGradient, Path, Stop } from '../vector';

export const ClaimPnrSuccess = CreateIcon(
  <>
    <Defs>
      <LinearGradient id="ClaimPnrSuccess-gold" x1="18.4%" y1="50%" x2="83.153%" y2="71.62%">
        <Stop offset="0" stopColor="#E1C16F" />
        <Stop offset="1" stopColor="#CB9F41" />
      </LinearGradient>
    </Defs>
    <Path
      d="M23.15 2.15q2.85-2.75 5.7 0l.63.61q2.85 2.74 6.78 2.2l.87-.12q3.92-.55 4.61 3.35l.15.86q.69 3.9 4.19 5.76l.77.42q3.5 1.86 1.77 5.42l-.39.79q-1.73 3.56 0 7.12l.39.79q1.73 3.56-1.77 5.42l-.77.42q-3.5 1.86-4.19 5.76l-.15.86q-.69 3.9-4.61 3.35l-.87-.12q-3.93-.54-6.78 2.2l-.63.61q-2.85 2.75-5.7 0l-.63-.61q-2.85-2.74-6.78-2.2l-.87.12q-3.92.55-4.61-3.35l-.15-.86q-.69-3.9-4.19-5.76l-.77-.42q-3.5-1.86-1.77-5.42l.39-.79q1.73-3.56 0-7.12l-.39-.79q-1.73-3.56 1.77-5.42l.77-.42q3.5-1.86 4.19-5.76l.15-.86q.69-3.9 4.61-3.35l.87.12q3.93.54 6.78-2.2zM17 25.6l6.3 6.3 12-13.2"
      fill="none"
      stroke="url(#ClaimPnrSuccess-gold)"
      strokeWidth="2.4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 52 50',
);
