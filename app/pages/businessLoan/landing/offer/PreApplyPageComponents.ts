/** What the offer landing takes of the landings' components. */
export {
  BackgroundImage,
  BottomCarousel,
  PreApplyActionButtons,
  PreApplyHero,
  PreApplyOfferCard,
  PreApplyStepsCard,
} from '../components'
