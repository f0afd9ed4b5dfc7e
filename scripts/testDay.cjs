// Seats, sales and check-ins change by the day. All tests live on the same one, in Node.js and in the browser.
// TEST_DAY=2027-02-01T06:00Z chooses another moment to begin at.
const begin = Date.parse(process.env.TEST_DAY ?? '2026-12-24T09:00Z');
if (Number.isNaN(begin)) throw new Error(`TEST_DAY is no moment: ${process.env.TEST_DAY}`);

/** The processes of a run share one clock. */
process.env.TEST_CLOCK_AHEAD ??= String(begin - Date.now());
const ahead = Number(process.env.TEST_CLOCK_AHEAD);

/** Browsers run its text, so it stands alone. */
function moveClock(milliseconds) {
  const realNow = Date.now;
  Date.now = () => realNow() + milliseconds;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, parts, Own) => Reflect.construct(RealDate, parts.length > 0 ? parts : [RealDate.now()], Own),
  });
}

module.exports = { begin, ahead, moveClock };
