/*
 * Shows the outcome of a security check as a verdict, one card per failed item and a pair of
 * buttons below. The page component gets the result from useLoad, which starts with the one in the
 * route params if there is any, and WhenRead passes it to Result. Result keeps no state: it works
 * out the grade, the order of the cards and the item behind the main button from that one object
 * on each render.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { Card, CBNFooter, WhenRead } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { isFastClick, mediumFont } from 'app/utils'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import { getResultStatus, iconOf, isErrorItem, type SecurityCheckRsp, type SecurityResultItem } from '../model'
import { startSecurityCheck } from '../service'
import { CheckFrame } from './components/CheckFrame'
import { GradeIcon, MenuItemIcon, squareOf, VerdictPicture } from './components/pictures'
import { GRADES } from './grades'

type Props = { navigation: Navigation; route: { params?: { params?: SecurityCheckRsp } } }

/** The result reloads when the member comes back, without the problems that they have solved. */
export default function SecurityCheckResultPage({ navigation, route }: Props) {
  // The result lies two levels deep, in params.params. When it is undefined the page has nothing
  // given and depends on its own request.
  const check = useLoad(() => startSecurityCheck().then(dataOf), { given: route.params?.params, keepsFresh: true })
  return (
    <CheckFrame navigation={navigation} variant="check">
      <WhenRead load={check}>{result => <Result navigation={navigation} result={result} />}</WhenRead>
    </CheckFrame>
  )
}

function Result({ navigation, result }: { navigation: Navigation; result: SecurityCheckRsp }) {
  const isDark = useTheme().theme === 'dark'
  const status = getResultStatus(result)
  // A reply without notPassItems counts as an empty list: no cards, and the main button reads
  // Done.
  const failed = result.notPassItems ?? []
  // Error items come first, and each half keeps the order of the reply. If only B of [A, B, C] is
  // an error item, the cards read B, A, C.
  const seriousFirst = [...failed.filter(isErrorItem), ...failed.filter(item => !isErrorItem(item))]
  // Items without a link are passed over, so this may not be the top card. If no item has a link,
  // the main button closes the page instead.
  const firstToFix = seriousFirst.find(({ jumpPath }) => jumpPath)

  // Using replace keeps the old result out of the stack, so going back from the new check does not
  // land on it.
  const checkAgain = () => !isFastClick() && navigation.replace('SecurityCheck')
  const fix = ({ jumpPath }: SecurityResultItem) => !isFastClick() && pageToAppPage(jumpPath, navigation)

  return (
    <>
      <ScrollView contentContainerStyle={{ paddingHorizontal: px(16) }}>
        <Box alignItems="center" gap="spacingX4" marginBottom="spacingX12">
          <VerdictPicture status={status} />
          <Flex gap="spacingX2">
            <GradeIcon status={status} />
            <Text color="colorTextMain" flexShrink={1} style={mediumFont(px(18))}>
              {result.title || GRADES[status].title}
            </Text>
          </Flex>
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            {result.content || GRADES[status].content}
          </Text>
        </Box>
        {seriousFirst.map((item, index) => (
          <Card
            key={`${item.checkItemName}${index}`}
            flexDirection="row"
            alignItems="center"
            gap="spacingX6"
            marginBottom="spacingX6"
          >
            <MenuItemIcon uri={iconOf(item, isDark)} style={squareOf(24)} />
            <Box flex={1} gap="spacingX2">
              <Text variant="fontT3_M" color="colorTextMain">
                {item.checkItemName}
              </Text>
              <Text variant="fontT2" color="colorTextAssist">
                {item.content}
              </Text>
            </Box>
            {!!item.button && (
              <Button
                size="mini"
                title={item.button}
                style={{ alignSelf: 'center', paddingHorizontal: px(10) }}
                onPress={() => fix(item)}
              />
            )}
          </Card>
        ))}
      </ScrollView>
      <Flex gap="spacingX6" paddingHorizontal="spacingX8" paddingTop="spacingX6">
        <Button flex={1} type="secondary" title="Check Again" onPress={checkAgain} />
        <Button
          flex={1}
          title={firstToFix ? 'Fix Now' : 'Done'}
          onPress={() => (firstToFix ? fix(firstToFix) : RNBridge.pop(navigation))}
        />
      </Flex>
      <CBNFooter style={{ marginBottom: px(16) }} />
    </>
  )
}
