/** A second of film, for parts that play one: resolves with its address. */
export async function drawnVideo(): Promise<string> {
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d')!;
  const film = new MediaRecorder(canvas.captureStream(25), { mimeType: 'video/webm' });
  const parts: Blob[] = [];
  film.ondataavailable = ({ data }) => parts.push(data);
  film.start();
  // The recorder works in real time: 25 frames of 40 ms make the second. The hue ends at 24 × 14 =
  // 336, so no colour comes twice.
  for (let frame = 0; frame < 25; frame += 1) {
    pen.fillStyle = `hsl(${frame * 14} 60% 60%)`;
    pen.fillRect(0, 0, canvas.width, canvas.height);
    await new Promise((resolve) => setTimeout(resolve, 40));
  }
  film.stop();
  // The last data arrives before the stop event, so the parts are complete after this.
  await new Promise((resolve) => film.addEventListener('stop', resolve));
  return URL.createObjectURL(new Blob(parts, { type: 'video/webm' }));
}
