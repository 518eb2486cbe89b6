import { staticFile } from 'app/constants'
import { orCancel, pickContact, pickFile, pickPhoto, share } from '../choices'
import type { Commands } from '../commands'
import { isIOS } from '../facts'
import { photos, TOO_LARGE } from '../ready'
import { ask, showToast } from '../stage'

const photo = async (args?: { type?: number; private?: boolean }) => {
  const photoUrl = await pickPhoto(args?.type === 0 ? 'Camera' : 'Photos', args?.private)
  return isIOS() ? photoUrl : { photoUrl }
}

/** A face that is not recognised ends the capture as a failure. */
const face = async () => {
  if (!(await orCancel(ask('face', {})))) throw { code: 1, message: 'The face was not recognised' }
  return { faceToken: 'face-token-1', s3URL: photos.at(-1) }
}

const file = async () => {
  const fileUrl = await pickFile()
  if (fileUrl === TOO_LARGE) throw { code: 1, msg: 'sizeLimitError' }
  return { fileUrl }
}

export const commands: Commands = {
  'photo/upload': photo,
  'photo/uploadfilesync': ({ imagePath, isPrivate }: { imagePath: string; isPrivate: boolean }) => ({
    photoUrl: staticFile(`${isPrivate ? 'private' : 'public'}/${imagePath.split('/').pop()}`),
  }),
  'photo/save': ({ type }: { type: number }) =>
    showToast(type === 2 ? 'Saved to your documents' : 'Saved to your photos'),
  'file/upload': file,
  'contact/pick': async () => JSON.stringify(await pickContact()),
  'contactInfo/get': pickContact,
  'faceCapture/open': face,
  'businessLoan/humanSensing': face,
  'shareCommon/share': share,
  'shareCommon/shareImage': share,
  'share/open': share,
  'lottie/getFile': ({ filePath }: { filePath: string }) => ({ filePath }),
}
