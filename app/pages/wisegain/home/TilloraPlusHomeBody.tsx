/*
 * Lays out the member's page from the account that the parent has loaded, and adds two reads of
 * its own: the product, for the yield, and the daily income. Each part draws what it has without
 * waiting for the others. The parent's load is passed down to the recurring entry, which doubts or
 * refreshes it around a visit to the plan pages, so that its on or off state can follow what
 * happened there.
 */
import type { Navigation } from 'app/bridge'
import { ADMapping, EmptyPage, WhenRead } from 'app/components'
import { DayIncomeRow, dayIncomesOf } from 'app/components/funds'
import { Figures, FormCard, PlanEntry, SavingsAd } from 'app/components/savings'
import { type Load, listIn, useLoad } from 'app/request'
import { amountFmt, numberFont, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, px, Text, TextLink } from 'design-kit'
import { logClick } from '../analytics'
import { useProduct } from '../reads'
import { queryDailyIncomeList, type WisegainAccount } from '../service'
import { openAbout, TilloraPlusBenefits, TilloraPlusHeader, TilloraPlusVipEntry } from './parts'

interface Props {
  navigation: Navigation
  data: WisegainAccount
  /** Of which `data` is. */
  account: Pick<Load<WisegainAccount>, 'doubt' | 'refresh'>
}

/** The home of a member who saves in Wisegain. */
export function TilloraPlusHomeBody({ navigation, data, account }: Props) {
  // Needed for the yield among the benefits alone, which shows "--" until then.
  const product = useProduct()
  return (
    <TilloraPlusHeader navigation={navigation} showRight>
      {!!data.highLevelCustomerText && <TilloraPlusVipEntry highLevelCustomerText={data.highLevelCustomerText} />}
      <SavingCard navigation={navigation} data={data} />
      <TilloraPlusRecurringEntry navigation={navigation} data={data} account={account} />
      <SavingsAd slot={ADMapping.tillPlusOldMidAd} />
      <DailyIncome />
      <TilloraPlusBenefits yearReturnRate={product?.yearReturnRate} />
    </TilloraPlusHeader>
  )
}

/**
 * Takes no `account`, since it just displays `data` and leads to other pages. The holding falls
 * back to "--" when its formatted text is empty.
 */
const SavingCard = ({ navigation, data }: Omit<Props, 'account'>) => (
  <FormCard gap="spacingX8">
    <Flex justifyContent="space-between">
      <Text variant="fontT3_M" color="colorTextMain">
        My Wisegain
      </Text>
      <TextLink variant="fontT2" color="colorPrimary" padding="spacingX2" onPress={unlessFastClick(openAbout)}>
        Details
      </TextLink>
    </Flex>
    <Box alignItems="center" gap="spacingX2">
      <Text variant="fontT2" color="colorTextNormal">
        Holding Amount
      </Text>
      <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(32))}>
        {amountFmt(data.holdingAmount) || '--'}
      </Text>
    </Box>
    <Figures
      figures={[
        { title: 'Yesterday’s interest', value: data.yesterdayIncome },
        { title: 'Total interest', value: data.totalIncome, color: 'colorTextMain' },
      ]}
    />
    <Flex gap="spacingX6">
      <Flex.Item>
        <Button block type="secondary" title="Withdraw" onPress={() => navigation.navigate('TilloraPlusWithdraw')} />
      </Flex.Item>
      <Flex.Item>
        <Button block title="Deposit" onPress={() => navigation.navigate('TilloraPlusDeposit')} />
      </Flex.Item>
    </Flex>
  </FormCard>
)

function TilloraPlusRecurringEntry({ navigation, data, account }: Props) {
  // Any value but 1, also a missing one, counts as off and leads to the page that sets up a plan.
  const isOn = data.autoInvestmentOpen === 1

  function open() {
    logClick('OldUser_RecurringSetting')
    // The list runs `onCallBack` if it is left by its back handler with no plans in it. The
    // account is then read again, so that `isOn` can turn off.
    if (isOn) return navigation.navigate('TilloraPlusInvestPlan', { onCallBack: () => void account.refresh() })
    // A plan that was saved without a reply must not be missing, or it is set up twice.
    account.doubt()
    navigation.navigate('TilloraPlusInvestCreate')
  }

  return <PlanEntry title="Recurring Save" isOn={isOn} onPress={open} />
}

function DailyIncome() {
  // If `listIn` finds no list, the days are an empty array and the card says "No income yet". A
  // rejected request is a failed load instead, and doesn't pass for an empty history.
  const days = useLoad(async () => dayIncomesOf(listIn((await queryDailyIncomeList()).data) ?? []), {
    keepsFresh: true,
  })
  // Inside `WhenRead`, `days` is the loaded array and hides the load of the same name.
  return (
    <FormCard paddingBottom="spacingX2">
      <Text accessibilityRole="header" variant="fontT3_M" color="colorTextMain" marginBottom="spacingX6">
        Daily Income
      </Text>
      <WhenRead load={days}>
        {days =>
          days.length ? (
            days.map((day, index) => <DayIncomeRow key={index} day={day} />)
          ) : (
            <EmptyPage title="No income yet" containerStype={{ flexGrow: 0, flexBasis: 'auto', paddingTop: 0 }} />
          )
        }
      </WhenRead>
    </FormCard>
  )
}
