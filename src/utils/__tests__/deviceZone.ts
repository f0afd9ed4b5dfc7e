import { runInThisContext } from 'node:vm';

/** Puts the device of the surrounding tests into a time zone. Their own `process.env` is a copy that moves no clock. */
export function setDeviceZone(zone: string) {
  const { env } = runInThisContext('process');
  const zoneBefore = env.TZ;
  beforeAll(() => {
    env.TZ = zone;
  });
  afterAll(() => {
    if (zoneBefore === undefined) delete env.TZ;
    else env.TZ = zoneBefore;
  });
}
