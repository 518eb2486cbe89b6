import { staticFile } from 'app/constants'

/** A picture of the credit application on the static-file host. */
export const creditPicture = (name: string) => ({ uri: staticFile(`loan/credit/${name}.png`) })
