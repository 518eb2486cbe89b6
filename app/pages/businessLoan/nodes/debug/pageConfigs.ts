export type PageCategory = 'main' | 'result' | 'helper' | 'routeNode' | 'bugfix'

export interface PageConfig {
  route: string
  title: string
  description: string
  category: PageCategory
  /** Of a node's page. */
  nodeId?: string
}

export const CATEGORIES: Record<PageCategory, { title: string; description: string }> = {
  main: { title: '主流程', description: '从入口到用信的主要页面' },
  routeNode: { title: '路由节点', description: '使用路由节点数据流的页面' },
  result: { title: '结果页面', description: '等待、审核、拒绝和详情' },
  helper: { title: '辅助页面', description: '帮助与支持页面' },
  bugfix: { title: '问题修复', description: '修复后等待验证的页面' },
}

const pages = (category: PageCategory, rows: [route: string, title: string, description: string, nodeId?: string][]) =>
  rows.map(([route, title, description, nodeId]): PageConfig => ({ route, title, description, category, nodeId }))

export const PAGE_CONFIGS = [
  ...pages('main', [
    ['BusinessLoanPreEntry', '商户贷入口', '按状态选择落地页'],
    ['BusinessLoanPre', '旧版落地页', '介绍产品并发起申请'],
    ['BusinessLoanCreditApplyCompt', '授信落地页', '按版本显示新版或旧版'],
    ['BusinessInfoUnified', '经营信息', '分步填写的经营信息表单', 'microMerchantInfo'],
    ['BusinessLoanCreditLimit', '提额落地页', '申请更高的额度'],
    ['BusinessLoanCreditUseInfo', '用信页', '获批后查看和使用额度'],
  ]),
  ...pages('routeNode', [
    ['BusinessLoanNodeBvn', 'BVN 验证', '填写银行验证号码', 'bvnCredit'],
    ['BusinessLoanNodePersonalInfo', '个人信息', '住址、基本信息和邮箱验证', 'personInfo'],
    ['BusinessLoanNodeContacts', '紧急联系人', '填写两位联系人', 'contactInfo'],
    ['BusinessLoanNodeCAC', 'CAC 认证', '上传注册证书和状态报告', 'cac'],
    ['BusinessLoanNodeFaceVerification', '人脸验证', '活体检测', 'livingBody'],
    ['BusinessLoanProofOfBusinessAddress', '经营地址证明', '上传地址证明文件', 'businessPremiseProof'],
    ['BusinessLoanNodeStatementPDF', '银行流水', '上传流水 PDF', 'transactionFlowPdf'],
    ['BusinessLoanNodeVisitTime', '上门时间', '预约线下核验', 'appointmentTime'],
    ['BusinessLoanNodeGuarantorBoostApplication', '担保人', '填写担保人资料', 'guarantorBoostApplication'],
  ]),
  ...pages('result', [
    ['BusinessLoanResult', '等待结果', '提交后轮询结果'],
    ['BusinessLoanReview', '审核中', '申请正在人工审核'],
    ['BusinessLoanRejection', '申请被拒', '显示拒绝原因'],
    ['BusinessLoanResultDetail', '结果详情', '申请的当前状态'],
  ]),
  ...pages('helper', [
    ['BusinessLoanAgreement', '借款协议', '协议和代扣授权'],
    ['BusinessLoanGuarantorStatus', '担保状态', '担保申请的进度'],
  ]),
  ...pages('bugfix', [['IncreaseLoanPurpose', '贷款偏好', '用途与期望额度表单']]),
]
