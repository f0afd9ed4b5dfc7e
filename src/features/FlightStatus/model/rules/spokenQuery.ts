import type { StationRecord } from '#/types/station';
import { type DateInput, dateUtils } from '#/utils/dateUtils';
import type { VoiceQuery } from '#/utils/slangUtils';
import type { FlightStatusForm } from '../types';
import { DAYS, type DayLabel } from './days';

/** The stations that the assistant understands. */
const names = new Map([
  ['IXA', 'Agartala'],
  ['AMD', 'Ahmedabad'],
  ['AJL', 'Aizawl'],
  ['KQH', 'Ajmer'],
  ['ATQ', 'Amritsar'],
  ['IXU', 'Aurangabad'],
  ['IXB', 'Bagdogra'],
  ['BKK', 'Bangkok'],
  ['IXG', 'Belagavi'],
  ['BLR', 'Bengaluru'],
  ['BHO', 'Bhopal'],
  ['BBI', 'Bhubaneswar'],
  ['IXC', 'Chandigarh'],
  ['MAA', 'Chennai'],
  ['CJB', 'Coimbatore'],
  ['CMB', 'Colombo'],
  ['DED', 'Dehradun'],
  ['DEL', 'Delhi'],
  ['DAC', 'Dhaka'],
  ['DHM', 'Dharamshala'],
  ['DIB', 'Dibrugarh'],
  ['DXB', 'Dubai'],
  ['DWC', 'Dubai, Al Maktoum International'],
  ['RDP', 'Durgapur'],
  ['GOI', 'Goa'],
  ['GOP', 'Gorakhpur'],
  ['GAU', 'Guwahati'],
  ['GWL', 'Gwalior'],
  ['HSS', 'Hissar Airport'],
  ['HKG', 'Hong Kong Intl Apt SAR China'],
  ['HBX', 'Hubli'],
  ['HYD', 'Hyderabad'],
  ['IDR', 'Indore'],
  ['JLR', 'Jabalpur'],
  ['JAI', 'Jaipur'],
  ['JSA', 'Jaisalmer'],
  ['AIP', 'Jalandhar'],
  ['IXJ', 'Jammu'],
  ['JGA', 'Jamnagar'],
  ['JED', 'Jeddah'],
  ['JRG', 'Jharsuguda'],
  ['JDH', 'Jodhpur'],
  ['KBL', 'Kabul'],
  ['IXY', 'Kandla'],
  ['KNU', 'Kanpur'],
  ['COK', 'Kochi'],
  ['CCU', 'Kolkata'],
  ['CCJ', 'Kozhikode'],
  ['IXL', 'Leh'],
  ['LKO', 'Lucknow'],
  ['IXM', 'Madurai'],
  ['IXE', 'Mangaluru'],
  ['MED', 'Mohammad Bin Abdulaziz Airport'],
  ['BOM', 'Mumbai'],
  ['MCT', 'Muscat'],
  ['NAG', 'Nagpur'],
  ['PYG', 'Pakyong'],
  ['PAT', 'Patna'],
  ['PNY', 'Pondicherry'],
  ['PBD', 'Porbandar'],
  ['IXZ', 'Port Blair'],
  ['IXD', 'Prayagraj'],
  ['PNQ', 'Pune'],
  ['RJA', 'Rajahmundry'],
  ['RAJ', 'Rajkot'],
  ['RUH', 'Riyadh'],
  ['SAG', 'Shirdi'],
  ['IXS', 'Silchar'],
  ['SXR', 'Srinagar'],
  ['STV', 'Surat'],
  ['TIF', 'Taif'],
  ['TRV', 'Thiruvananthapuram'],
  ['TIR', 'Tirupati'],
  ['TCR', 'Tuticorin'],
  ['UDR', 'Udaipur'],
  ['VNS', 'Varanasi'],
  ['VGA', 'Vijayawada'],
  ['VTZ', 'Vishakhapatnam'],
]);

function getStation(stationCode = ''): StationRecord | undefined {
  const fullName = names.get(stationCode);
  return fullName === undefined ? undefined : { stationCode, fullName };
}

/** Any day to come counts as "Tomorrow", and any day gone by as "Yesterday". */
const getDay = (date: DateInput = '', now = new Date()): DayLabel =>
  DAYS[1 + Math.sign(dateUtils.differenceInCalendarDays(date, now))] ?? 'Today';

/** The form as somebody fills it in by speaking; nothing when the assistant knows no such station. */
export function spokenForm(query: VoiceQuery, form: FlightStatusForm): FlightStatusForm | undefined {
  const dateLabel = getDay(query.status_date);
  if (query.flight_number) return { trip: form.trip, dateLabel, flightNumber: String(query.flight_number) };
  const source = getStation(query.src_airport);
  const destination = getStation(query.dest_airport);
  return source && destination && { trip: { source, destination }, dateLabel, flightNumber: '' };
}
