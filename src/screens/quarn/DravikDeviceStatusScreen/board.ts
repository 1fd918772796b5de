import type { DeviceStatusRecord } from './devices';

/** What the colour of a unit says, which it is counted by. */
export const clr = ['#00b894', 'red', 'green', 'blue', '#a5b1c2', 'grey'] as const;
const [online, offline, producing, silent, notInstalled, down] = clr;

export type DeviceTile = DeviceStatusRecord & { color: (typeof clr)[number] };

/** The same for whoever can't see the colours. */
export const stateNames: Record<DeviceTile['color'], string> = {
  [online]: 'online',
  [offline]: 'offline',
  [producing]: 'production online',
  [silent]: 'installed',
  [notInstalled]: 'not installed',
  [down]: 'breakdown',
};

function colorOf({ unitStatus, installed, dataStatus: { live_location, production } }: DeviceStatusRecord) {
  if (unitStatus === 'Breakdown') return down;
  if (installed === 0) return notInstalled;
  if (live_location === 'offline') {
    if (installed === 1) return offline;
    if (production === 'online') return producing;
  }
  if (live_location === 'online') return online;
  return installed === 1 ? silent : notInstalled;
}

/** Units with a device come first, and of these the ones that nobody can locate. */
function compare(one: DeviceTile, other: DeviceTile) {
  const [location, otherLocation] = [one.dataStatus.live_location, other.dataStatus.live_location];
  return (
    (other.installed || 0) - (one.installed || 0) ||
    Number(otherLocation === 'offline') - Number(location === 'offline') ||
    location.localeCompare(otherLocation)
  );
}

/** Coloured and in their order. */
export const toTiles = (devices: readonly DeviceStatusRecord[]) =>
  devices.map((device): DeviceTile => ({ ...device, color: colorOf(device) })).sort(compare);

export function countTiles(tiles: readonly DeviceTile[]) {
  const countOf = (color: DeviceTile['color']) => tiles.filter((tile) => tile.color === color).length;
  return {
    population: tiles.length,
    installed: tiles.filter(({ installed }) => installed === 1).length,
    online: countOf(online),
    offline: countOf(offline),
    down: countOf(down),
    notInstalled: countOf(notInstalled),
  };
}

export type DeviceCounts = ReturnType<typeof countTiles>;

/** How many percent of the devices are online. Multiplied first: 23 / 40 * 100 is less than 57.5. */
export const onlineShare = ({ online, installed }: DeviceCounts) =>
  installed ? Math.round((online * 100) / installed) : 0;
