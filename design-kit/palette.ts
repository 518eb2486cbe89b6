/** The brand's colours. What changes in the dark takes a token of the theme; these stay as they are. */
export const palette = {
  purple: '#6A35FF',
  navy: '#202046',
  orange: '#FF9900',
  red: '#FE5455',
  green: '#1BC286',
  teal: '#00A49A',
  slate: '#6F7B85',
  grey: '#9CA2AA',
  silver: '#C0C3C8',
  mist: '#F6F6FA',
}
