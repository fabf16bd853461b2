const escape = (text: string) => text.replace(/[()\\]/g, '\\$&').replace(/[^\x20-\x7e]/g, '?');

/** A one-page PDF: a title and some lines under it. */
export function report(title: string, lines: string[]): Buffer {
  const shown = lines.map(line => `0 -24 Td (${escape(line)}) Tj`);
  const text = ['BT /F1 18 Tf 56 780 Td', `(${escape(title)}) Tj`, '/F1 11 Tf', ...shown, 'ET'].join('\n');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  const starts = objects.map((content, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj${content}endobj\n`;
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.join('')}`;
  return Buffer.from(`${file}${table}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`);
}
