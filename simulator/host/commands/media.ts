import { orCancel, pickContact, pickFile, pickPhoto, share } from '../choices'
import type { Commands } from '../commands'
import { isIOS } from '../facts'
import { photos } from '../ready'
import { ask, stage } from '../stage'

const photo = async () => {
  const photoUrl = await pickPhoto()
  return isIOS() ? photoUrl : { photoUrl }
}

/** A face that is not recognised ends the capture as a failure. */
const face = async () => {
  if (!(await orCancel(ask('face', {})))) throw { code: 1, message: 'The face was not recognised' }
  return { faceToken: 'face-token-1', s3URL: photos.at(-1) }
}

const saved = () => stage.setState({ toast: 'Saved to your photos' })

export const commands: Commands = {
  'photo/upload': photo,
  'photo/uploadfilesync': ({ imagePath, isPrivate }: { imagePath: string; isPrivate: boolean }) => ({
    photoUrl: `https://static.kovalo.example/${isPrivate ? 'private' : 'public'}/${imagePath.split('/').pop()}`,
  }),
  'photo/save': saved,
  'file/upload': async () => ({ fileUrl: await pickFile() }),
  'contact/pick': async () => JSON.stringify(await pickContact()),
  'contactInfo/get': pickContact,
  'faceCapture/open': face,
  'businessLoan/humanSensing': face,
  'credit/faceRec': face,
  'faceDeviceToken/get': () => 'face-device-token-1',
  'shareCommon/share': share,
  'shareCommon/shareImage': share,
  'share/open': share,
  'lottie/getFile': ({ filePath }: { filePath: string }) => ({ filePath }),
}
