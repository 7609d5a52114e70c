// Written by tools/artwork.

