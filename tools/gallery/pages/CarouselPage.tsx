/*
 * Shows the same three offers in two carousels, one that scrolls by itself and one whose position
 * this page holds. In the second, `page` goes down as controlledActiveIndex and onIndexChange
 * hands the new index to setPage, which also redraws the group's title.
 */
import { Carousel, CustomText, Fonts } from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

const offers = [
  { title: 'Save R 120 a month', colour: '#38A8AE' },
  { title: 'Free delivery, always', colour: '#212B36' },
  { title: 'Twice the points on Fridays', colour: '#FF4219' },
];

function Offer({ title, colour }: { title: string; colour: string }) {
  return (
    <View style={{ height: 140, marginHorizontal: 4, padding: 24, borderRadius: 15, backgroundColor: colour }}>
      <CustomText value={title} fontColor="white" fontSize={20} fontFamily={Fonts.OpenSansBold700} />
    </View>
  );
}

export function CarouselPage() {
  // The index counts from 0 and the title adds 1, so index 0 reads "page 1" and the third offer,
  // index 2, "page 3".
  const [page, setPage] = useState(0);
  return (
    <>
      <Group title="Goes on by itself, and round">
        <Carousel
          testID="round"
          data={offers}
          renderItem={(offer) => <Offer {...offer} />}
          width={358}
          autoScrollSeconds={3}
          showPagination
        />
      </Group>
      <Group title={`Steered by its owner, dots to press: page ${page + 1}`}>
        <Carousel
          testID="steered"
          data={offers}
          renderItem={(offer) => <Offer {...offer} />}
          width={358}
          shouldLoop={false}
          showPagination
          tappable
          controlledActiveIndex={page}
          onIndexChange={setPage}
        />
      </Group>
    </>
  );
}
