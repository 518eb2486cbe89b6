import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Card, LoadFailed } from 'app/components'
import { dataOf, useLoad, usePoll } from 'app/request'
import { unlessFastClick } from 'app/utils'
import { type ColorToken, type GlyphName, IconFont, px, useTheme } from 'design-kit'
import { queryCreditLimitApplyStatus } from '../../api/financeService'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { PlainPage, Verdict } from '../../creditNodes'
import { CreditLimitCenterApplySimpleStatus as Status } from '../constants'
import { popToPage, withOpacity } from '../model'
import { LoanLimitTaskItem } from './components/LoanLimitTaskItem'
import { isSameReviewResult } from './model'

const MARKS: Record<string, [GlyphName, ColorToken]> = {
  [Status.APPROVAL]: ['SelectedFill', 'colorSuccess'],
  [Status.FAILED]: ['CloseFill', 'colorError'],
  [Status.LIMIT_UNCHANGED]: ['InformationFill', 'colorAssist'],
}

interface Props {
  navigation: Navigation
  route: { params?: { accountType?: number; flowId?: string } }
}

/** The status of an application for a higher limit. Every way back skips the submitted form. */
export default function Result({ navigation, route }: Props) {
  const { accountType, flowId } = route.params ?? {}
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const ask = () => queryCreditLimitApplyStatus({ accountType, flowId }).then(dataOf)
  const review = useLoad(ask, { key: flowId, keepsFresh: true })
  const { applySimpleStatus = '', title, description, guideMaterialList = [] } = review.data ?? {}
  const [glyph, ink] = MARKS[applySimpleStatus] ?? ['scheduleFilled', 'colorAssist']

  usePoll(ask, {
    enabled: applySimpleStatus === Status.UNDER_REVIEW,
    interval: 3000,
    tries: 20,
    onAnswer: result => review.setData(shown => (isSameReviewResult(shown, result) ? shown : result)),
  })

  const leave = unlessFastClick(() => popToPage(navigation, 'LoanLimitCenter'))
  useBackHandler(navigation, leave)

  return (
    <PlainPage loading={review.isLoading} foot={<LoanButton title="Done" onPress={leave} />} onBack={leave}>
      {review.data && (
        <Verdict
          picture={<IconFont name={glyph} size={px(64)} color={colors[ink]} />}
          title={title}
          text={description}
          textLines={2}
        >
          {guideMaterialList.length > 0 && (
            <Card
              title="More Ways to Boost Your Limit"
              style={{ backgroundColor: withOpacity(accent, 0.14) }}
              padding="spacingX6"
              gap="spacingX4"
            >
              {guideMaterialList.map(task => (
                <LoanLimitTaskItem
                  key={task.code ?? task.name}
                  accountType={accountType}
                  data={task}
                  callback={review.doubt}
                  isFromReslut
                />
              ))}
            </Card>
          )}
        </Verdict>
      )}
      {review.hasFailed && <LoadFailed onRetry={review.reload} />}
    </PlainPage>
  )
}
