import { Box, px } from 'design-kit'
import { StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { AgentPage } from '../components/AgentPage'
import { QBCardIssuanceProcessView, QBIssueCardBenefitContentView } from '../components/Benefits'
import { StorePicture, Title } from '../components/parts'

export default function QBIssueCardBenefitPage() {
  return (
    <AgentPage>
      <Box>
        <StorePicture name="benefit-top" height={130} />
        <Box
          alignSelf="center"
          alignItems="center"
          justifyContent="center"
          width={px(180)}
          height={px(32)}
          style={{ marginTop: -px(16) }}
        >
          <Svg viewBox="0 0 180 32" width="100%" height="100%" style={StyleSheet.absoluteFill}>
            <Path d="M0 0h180l-10 16 10 16H0l10-16z" fill="#E7DEFF" />
          </Svg>
          <Title color="colorPrimary">Issue Card Benefit</Title>
        </Box>
      </Box>
      <QBIssueCardBenefitContentView />
      <QBCardIssuanceProcessView />
    </AgentPage>
  )
}
