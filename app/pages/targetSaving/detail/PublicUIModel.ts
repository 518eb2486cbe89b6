import { formatLocalTime, ok_arr, ok_num, ok_str } from 'app/utils'
import { palette } from 'design-kit'
import { ETsStatus } from '../constants'
import { UIModel } from './UIModel'

/** A public target: with a `tsId` as its member sees it, without as an outsider does. */
export class PublicUIModel extends UIModel {
  joinCount = ok_num(this.data, 'joinCount')
  /** By all members together. */
  saveTotalAmount = ok_num(this.data, 'saveTotalAmount')
  isShowInvite = this.flag('isShowInvite')
  targetActUrl = ok_str(this.data, 'oneLinkUrl')
  iconList = ok_arr<string>(this.data, 'iconList')
  /** It is open for joining. */
  isShowJoin = this.flag('isShowJoin')
  /** The page sets these two. */
  publicTsId: string | 0 = 0
  isJoined = false

  override get isPublic() {
    return true
  }

  override get showsSchedule() {
    return [ETsStatus.Active, ETsStatus.UnReachRedemption, ETsStatus.Break].includes(this.status)
  }

  override isCommonProcess() {
    super.isCommonProcess()
    if (!this.isPaidOut) return
    const str = `Funds were paid into your Tillora on ${formatLocalTime(this.breakDate, 'DD MMM YYYY')}`
    this.proccess_desc = [{ str, color: palette.grey }]
  }

  protected override facts() {
    return this.tsId ? super.facts() : this.terms()
  }
}
