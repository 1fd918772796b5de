/** A cause of idle hours, or of a delay. Its plan is in minutes of a loader's day. */
export type Cause = { id: number; code: string; label: string; plan: number };

const list = {
  Rain: 24,
  Slippery: 12,
  Kabut: 0,
  Debu: 0,
  Petir: 0,
  Blasting: 0,
  'Standby Non OB': 0,
  'P5M & Ganti Shift': 48,
  'Istirahat & Makan': 108,
  'Pemeriksaan Harian': 0,
  'Wait Hauler': 30,
  'BD Matching Fleet': 18,
  Refueling: 18,
  'Pindah Front': 18,
  'Wait Dozer': 0,
  'Wait Blasting': 0,
  'Wait Fuel Truck': 0,
  'Sholat, Toilet, Fatigue': 30,
  'Safety Talk': 0,
  'Cuci Unit': 0,
  'Wait Operator': 18,
  'Wait Survey': 0,
  'Prepare Front': 24,
  'Lumpur di Front': 0,
  'Prepare Disposal': 18,
  'Perbaikan Jalan': 0,
  'Front Tergenang': 0,
  'Insiden Hauling': 0,
  'Pembebasan Lahan': 0,
  'Operator Sakit': 0,
  Training: 0,
  'Antrian Hauler': 18,
  'Hauler Cadangan': 0,
  'Lampu Penerangan': 0,
  'Wait Instruction': 0,
  'Kunjungan Tamu': 0,
  'Lain-lain': 0,
  'Coal Getting': 0,
  'General Work': 0,
};

function codeAt(place: number) {
  if (place < 6) return `I0${place + 1}`;
  return place === 6 ? 'B01' : `D${String(place - 5).padStart(2, '0')}`;
}

/** Older charts find some of them by their places, others by their codes: append, never reorder. */
export const causes: Cause[] = Object.entries(list).map(([label, plan], id) => ({ id, code: codeAt(id), label, plan }));

export function causeOf(label: keyof typeof list) {
  const cause = causes.find((cause) => cause.label === label);
  if (!cause) throw new Error(label);
  return cause;
}
