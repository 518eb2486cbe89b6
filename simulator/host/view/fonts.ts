import './fonts.css'

/** The fonts of this computer that can replace the phone's. The first installed one is used. */
const REGULAR = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'Noto Sans', 'DejaVu Sans']
const MEDIUM = [
  ...['Roboto Medium', 'Segoe UI', 'Helvetica Neue Medium', 'Arial', 'Liberation Sans'],
  ...['Noto Sans Medium', 'DejaVu Sans'],
]
const BOLD = REGULAR.map(face => `${face} Bold`)

function declare(names: string, faces: string[], weight = '100 900') {
  const source = faces.map(face => `local("${face}")`).join()
  for (const name of names.split(' ')) document.fonts.add(new FontFace(name, source, { weight }))
}

// Declared as a font face, not only named. Otherwise the browser shows the first Chinese text as boxes.
declare('Phone', REGULAR, '100 500')
declare('Phone', BOLD, '600 900')

// The phone's font files, by the names in the styles.
declare('Roboto-Regular KovaloNum-Regular KovaloNum-Medium', REGULAR)
declare('Roboto-Medium sans-serif-medium', MEDIUM)
declare('Roboto-SemiBold Roboto-Bold Roboto-Black sans-serif-black KovaloNum-Bold KovaloNumber', BOLD)
