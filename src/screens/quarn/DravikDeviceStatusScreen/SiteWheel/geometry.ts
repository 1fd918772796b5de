'worklet'; // the animation thread reckons with it too
import type { SiteRecord } from '@/config/site';

/** All angles are degrees that grow clockwise. On the disc, 0 is where the pointer stands before it is turned. */
const FAN_START = -180;
const FAN_SPAN = 360;

export const degreesPerSegment = (count: number) => (count ? FAN_SPAN / count : 1);

const middleOf = (index: number, count: number) => FAN_START + (index + 0.5) * degreesPerSegment(count);

/** The same direction, above -180 and up to 180. */
function toHalfTurns(angle: number) {
  const rest = angle % 360;
  if (rest > 180) return rest - 360;
  return rest <= -180 ? rest + 360 : rest;
}

/** The slice under the pointer, on a disc of so many slices that is turned by `rotation`. */
export function segmentInFront(rotation: number, count: number) {
  const index = Math.floor((toHalfTurns(-rotation) - FAN_START) / degreesPerSegment(count));
  return Math.max(0, Math.min(index, count - 1));
}

/** The nearest turn that puts the middle of a slice under the pointer. */
export const snap = (rotation: number, count: number) =>
  rotation - (middleOf(segmentInFront(rotation, count), count) - toHalfTurns(-rotation));

/** The sites around the disc, the whole list twice over, with the default one in its middle. */
export function toWheelList(sites: readonly SiteRecord[], defaultSite?: string) {
  const list = [...sites];
  const place = list.findIndex(({ name }) => name === defaultSite);
  if (place >= 0) {
    const taken = list.splice(place, 1);
    list.splice(Math.floor(list.length / 2), 0, ...taken);
  }
  return [...list, ...list];
}

/** The turn with which the default site starts under the pointer. */
export function startTurn(wheelList: readonly SiteRecord[], defaultSite?: string) {
  const index = wheelList.findIndex(({ name }) => name === defaultSite);
  return index < 0 ? 0 : -middleOf(index, wheelList.length);
}

function pointAt(angle: number, distance: number, center: number) {
  const radians = (angle * Math.PI) / 180;
  return [center + distance * Math.cos(radians), center + distance * Math.sin(radians)] as const;
}

/** The outline of a slice of the disc, whose radius is also its centre's place from the left and from the top. */
export function sliceOutline(startAngle: number, endAngle: number, radius: number) {
  const arc = `A${radius},${radius},0,${endAngle - startAngle > 180 ? 1 : 0},1`;
  return `M${radius},${radius}L${pointAt(startAngle, radius, radius)}${arc},${pointAt(endAngle, radius, radius)}Z`;
}

const palette = ['#dcdde1', '#f5f6fa'] as const;

export function toSegments(wheelList: readonly SiteRecord[], radius: number) {
  const step = degreesPerSegment(wheelList.length);
  return wheelList.map((item, index) => {
    const startAngle = FAN_START + index * step;
    const textAngle = startAngle + step / 2;
    const [textX, textY] = pointAt(textAngle, 0.75 * radius, radius);
    const d = sliceOutline(startAngle, startAngle + step, radius);
    return { item, index, textAngle, textX, textY, d, color: palette[index % 2] };
  });
}

/** Whether a touch lies on the disc, measured from the corner of the square around it. */
export const isOnDisc = (x: number, y: number, radius: number) => Math.hypot(x - radius, y - radius) <= radius;
