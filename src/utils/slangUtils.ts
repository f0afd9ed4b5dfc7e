import { Platform } from 'react-native';
import { settings } from './settings';

/** What was asked about a flight, by number or by route. */
export interface VoiceQuery {
  readonly flight_number?: number;
  /** Station codes. */
  readonly src_airport?: string;
  readonly dest_airport?: string;
  readonly status_date?: Date | string;
}

interface VoiceAssistant {
  initialize(configuration: object): void;
  show(): void;
  hide(): void;
  /** Learns what was typed instead of asked. */
  notifyStatusQuery(query: VoiceQuery): void;
}

declare global {
  /** Present where the Android app is built with one. */
  var slangAssistant: VoiceAssistant | undefined;
}

type Handler = (query: VoiceQuery) => void;

let answer: Handler | undefined;

function isSupported() {
  if (Platform.OS === 'android') return true;
  console.debug("Slang doesn't support this platform!");
  return false;
}

const assistant = () => (isSupported() ? globalThis.slangAssistant : undefined);

/** Called by the assistant. False for a question that can't be answered. */
export function onTrackStatus(query: VoiceQuery = {}) {
  const { flight_number, src_airport, dest_airport, status_date } = query;
  const isRoute = src_airport && dest_airport && src_airport !== dest_airport;
  if (!status_date || !(flight_number || isRoute)) return false;
  answer?.(query);
}

const configuration = () => ({
  buddyID: settings.slangBuddyId,
  apiKey: settings.slangApiKey,
  environment: settings.environment === 'production' ? 'PRODUCTION' : 'STAGING',
  requestedLocales: ['en-IN'],
  flightAssistantListener: { onTrackStatus, onAssistantError: () => undefined },
});

/** The voice assistant for questions about flights. */
export const slangUtils = {
  /** Starts it, out of sight. */
  init() {
    assistant()?.initialize(configuration());
    assistant()?.hide();
  },
  show: () => assistant()?.show(),
  hide: () => assistant()?.hide(),

  /** Has the handler answer what is asked, until the function that comes back is called. */
  registerSlangForFlighStatusSuccess(handler: Handler) {
    answer = handler;
    return () => {
      answer = undefined;
    };
  },

  notifyNonVoiceStatusQuery: (typed: {
    readonly source: string;
    readonly destination: string;
    readonly flightNumber: string;
    readonly dateLabel: string;
  }) =>
    assistant()?.notifyStatusQuery({
      src_airport: typed.source,
      dest_airport: typed.destination,
      status_date: typed.dateLabel,
      flight_number: Number(typed.flightNumber),
    }),
};
