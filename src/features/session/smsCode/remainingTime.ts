/** The remaining validity of an SMS code as a text. */
export function remainingTime(seconds: number): string {
  if (seconds <= 60) {
    return `${seconds} secunde`;
  }
  const minutes = `${Math.floor(seconds / 60)} minute`;
  const rest = seconds % 60;
  return rest === 0 ? minutes : rest === 1 ? `${minutes} si o secunda` : `${minutes} si ${rest} de secunde`;
}
