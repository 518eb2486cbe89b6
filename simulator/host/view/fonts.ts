import './fonts.css'

/** The machine's faces that may stand in for the phone's: the first one that it has. */
const REGULAR = ['Roboto', 'Segoe UI', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'Noto Sans', 'DejaVu Sans']
const MEDIUM = [
  ...['Roboto Medium', 'Segoe UI', 'Helvetica Neue Medium', 'Arial', 'Liberation Sans'],
  ...['Noto Sans Medium', 'DejaVu Sans'],
]
const BOLD = REGULAR.map(face => `${face} Bold`)

function declare(name: string, faces: string[], weight = '100 900') {
  const source = faces.map(face => `local("${face}")`).join()
  document.fonts.add(new FontFace(name, source, { weight }))
}

// Declared, not just named: behind a font of the machine, the browser leaves the first Chinese text as boxes.
declare('Phone', REGULAR, '100 500')
declare('Phone', BOLD, '600 900')

// The phone's font files, by the names that texts ask for.
for (const name of ['Roboto-Regular', 'KovaloNum-Regular', 'KovaloNum-Medium']) declare(name, REGULAR)
for (const name of ['Roboto-Medium', 'sans-serif-medium']) declare(name, MEDIUM)
for (const name of [
  'Roboto-SemiBold',
  'Roboto-Bold',
  'Roboto-Black',
  'sans-serif-black',
  'KovaloNum-Bold',
  'KovaloNumber',
])
  declare(name, BOLD)
