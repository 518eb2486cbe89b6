/** Lies behind the list of shared data offers, stretched to its box; plain lavender (#E4DBFF) at its edges. */
export const bucketDataListBg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 328 270">
  <rect width="328" height="270" fill="#E4DBFF"/>
  <path d="M0 96C70 40 130 132 208 84S300 30 328 52V270H0Z" fill="#D8CCFF"/>
  <path d="M0 190C84 150 150 234 228 186S306 158 328 168V270H0Z" fill="#E4DBFF"/>
</svg>`
