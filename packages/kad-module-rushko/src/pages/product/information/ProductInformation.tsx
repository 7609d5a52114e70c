/*
 * Lays out the written part of a product page in a fixed order: descriptions, then the table of
 * attributes, then the leaflet. A section is left out when the product has nothing for it, so a
 * bare product renders an empty fragment.
 */
import type { Product } from '../../../shop/catalogue/product';
import { getPDFUrl } from '../media/productMedia';
import { CheckOutMoreSection } from './CheckOutMoreSection';
import { ProductDetailsSection } from './ProductDetailsSection';
import { ProductSpecificationSection } from './ProductSpecificationSection';

/** Description, specification and leaflet, as far as the product has them. */
export function ProductInformation({ product }: { product: Product }) {
  const { shortDescription, longDescription, boxContent, media } = product;
  // The box content joins as the last attribute, so a product with box content but no attributes
  // still gets a specification.
  const attributes = [
    ...(product.attributes ?? []),
    ...(boxContent ? [{ name: "What's in the Box", value: boxContent }] : []),
  ];
  const pdfUrl = getPDFUrl(media?.relatedDocuments);
  return (
    <>
      {!!(shortDescription || longDescription) && (
        <ProductDetailsSection shortDescription={shortDescription ?? ''} longDescription={longDescription ?? ''} />
      )}
      {attributes.length > 0 && <ProductSpecificationSection attributes={attributes} />}
      {!!pdfUrl && <CheckOutMoreSection pdfUrl={pdfUrl} fileName={media?.relatedDocuments?.fileName} />}
    </>
  );
}
