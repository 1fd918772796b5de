/** `#3579f7` and 0.5 give `rgba(53, 121, 247, 0.5)`; three digits are doubled. What is no hex colour comes back as it is. */
export function hexToRgba(hex: string, opacity = 1) {
  const digits = hex.replace('#', '');
  const full = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  if (!/^[\da-f]{6}/i.test(full)) return hex;
  const [red, green, blue] = [0, 2, 4].map((start) => Number.parseInt(full.slice(start, start + 2), 16));
  return `rgba(${red}, ${green}, ${blue}, ${opacity})`;
}

export function getRandomColor() {
  const part = () => 150 + Math.floor(Math.random() * 106);
  return `rgba(${part()}, ${part()}, ${part()}, 1)`;
}
