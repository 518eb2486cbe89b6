import { ok_int, ok_str, VXModel } from 'app/utils'
import { palette } from 'design-kit'

export enum SignatureStatus {
  Init,
  Success,
  Inreview,
  Reject,
  /** The member has signed, but not submitted yet. */
  Finish,
}

const { Init, Success, Inreview, Reject, Finish } = SignatureStatus

const TITLES: Partial<Record<SignatureStatus, string>> = {
  [Init]: 'Sign in the space below',
  [Reject]: 'Your signature is rejected',
}

/** The signature on file. */
export class ModelType extends VXModel {
  _filePath = ok_str(this.data, 'filePath')
  _rejectReason = ok_str(this.data, 'rejectReason')
  _approveStatus = ok_int(this.data, 'approveStatus', -1)
  status = [Inreview, Success, Reject][this._approveStatus] ?? Init

  /** The texts and the picture for a status. `realUrl` is the URL of the picture on file. */
  lookIn(status: SignatureStatus, realUrl = '') {
    const lines: Partial<Record<SignatureStatus, { str: string; color: string }>> = {
      [Inreview]: { str: 'In-review', color: palette.grey },
      [Reject]: { str: this._rejectReason, color: palette.red },
    }
    return {
      title: TITLES[status] ?? 'Your Signature',
      descKv: lines[status],
      image: status === Init || status === Finish ? '' : realUrl,
      isHideBottom: status === Success || status === Inreview,
    }
  }
}

/** The path to request a download address for; undefined for a public picture. */
export function privatePathOf(filePath: string) {
  if (filePath.startsWith('private/')) return filePath
  return filePath.includes('/private/') ? `private/${filePath.split('/private/').at(-1)}` : undefined
}

/** The part of an upload's address that the back-end stores. */
export function storedPathOf(photoUrl: string) {
  const parts = photoUrl.split('/private/')
  return parts.length === 2 ? `private/${parts[1]}` : photoUrl
}
