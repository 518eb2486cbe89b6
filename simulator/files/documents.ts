/**
 * Draws a sheet of paper with a frame, a seal, a heading and grey bars in place of text. The
 * heading comes from TITLES or else from the file name, so a new document needs no entry here:
 * "tax-form" is headed "TAX FORM". Paths outside the documents folder give undefined.
 */
const TITLES: Record<string, string> = {
  'cac-certificate': 'CERTIFICATE OF REGISTRATION',
  'cac-status-report': 'STATUS REPORT',
  'cac-registration-form': 'REGISTRATION FORM',
}

const line = (y: number, width: number, x = 12) =>
  `<rect x="${x}" y="${y}" width="${width}" height="2" rx="1" fill="#D5D8DE"/>`

/** A sample document of the business loan, with its name as heading. */
export function drawDocument(path: string): string | undefined {
  const [, name] = path.match(/\/business-loan\/documents\/(.+)\.png$/) ?? []
  if (!name) return undefined
  const title = TITLES[name] ?? name.replaceAll('-', ' ').toUpperCase()
  const ink = name.startsWith('cac') ? '#1F7F70' : '#2E64A8'
  // The widths vary by index to look like text: 34, 47, 40, 53 and so on. The longest is 53 and
  // ends at 65, which keeps clear of the second column at 73.
  const rows = [50, 58, 66, 74, 82, 90, 98].map((y, index) => line(y, 34 + ((index * 13) % 20)) + line(y, 14, 73))
  // The drawing uses units of 99 by 136, and the size of 396 by 544 is exactly four times that.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="396" height="544" viewBox="0 0 99 136"><rect width="99" height="136" fill="#FCFBF7"/><rect x="4" y="4" width="91" height="128" fill="none" stroke="${ink}" stroke-width=".8"/><circle cx="49.5" cy="27" r="5" fill="${ink}" opacity=".8"/><text x="49.5" y="42" font-family="sans-serif" font-size="4.8" font-weight="700" text-anchor="middle" fill="${ink}">${title}</text>${rows.join('')}${line(120, 28)}<circle cx="77" cy="117" r="7" fill="none" stroke="#C0392B" opacity=".6"/></svg>`
}
