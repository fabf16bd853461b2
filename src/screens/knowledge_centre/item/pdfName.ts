/** Under which name the device keeps an infographic; nothing when its file is no PDF. The address may go on behind the name. */
export function pdfName(title: string | undefined, file: string | null | undefined) {
  const [name] = (file ?? '').split(/[?#]/);
  if (!/\.pdf$/i.test(name.trim())) return undefined;
  const plain = (title ?? '').replace(/[\\/:*?"<>|\s]+/g, ' ').trim();
  return `${plain || 'Infographic'}.pdf`;
}
