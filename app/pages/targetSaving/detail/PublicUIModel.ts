import { formatLocalTime, ok_arr, ok_num, ok_str } from 'app/utils'
import { UIModel } from './UIModel'

/** A public target: with a `tsId` as its member sees it, without as an outsider does. */
export class PublicUIModel extends UIModel {
  joinCount = ok_num(this.data, 'joinCount')
  targetDesc = ok_str(this.data, 'targetDesc')
  /** By all members together. */
  saveTotalAmount = ok_num(this.data, 'saveTotalAmount')
  isCreator = this.flag('isCreator')
  isShowInvite = this.flag('isShowInvite')
  targetType = ok_num(this.data, 'targetType')
  targetActUrl = ok_str(this.data, 'oneLinkUrl')
  iconList = ok_arr<string>(this.data, 'iconList')
  /** It is open for joining. */
  isShowJoin = this.flag('isShowJoin')
  /** The page sets these two. */
  publicTsId: string | 0 = 0
  isJoined = false

  override isCommonProcess() {
    super.isCommonProcess()
    if (!this.isPaidOut) return
    const str = `Funds were paid into your Tillora on ${formatLocalTime(this.breakDate, 'DD MMM YYYY')}`
    this.proccess_desc = [{ str, color: '#9CA2AA' }]
  }

  protected override facts() {
    return this.tsId ? super.facts() : this.terms()
  }

  override editParams() {
    return {
      ...super.editParams(),
      targetDesc: this.targetDesc,
      targetType: this.targetType,
      isCreater: this.isCreator,
    }
  }

  /** The page holds the limits that the steps are given. */
  protected override openSettings() {
    this.handle('Settings')
  }
}
